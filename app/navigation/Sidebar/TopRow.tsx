/*
 * Styles the row at the top of the sidebar and the controls in it.
 */
import { css } from '@emotion/react';
import { sidebarColor } from 'app/_components/MenuRedesign/Shared/sidebarColors';
import { styled } from 'lib/styling';
import { Link } from 'react-router-dom';

/** The fixed row above the scrolling menu. */
export const TopRow = styled.div`
  position: relative;
  z-index: 1;
  display: flex;
  align-items: center;
  flex: none;
  padding: 0.5rem 0.5rem 0.5rem 0;
  background: ${sidebarColor('top')};
  box-shadow: ${({ theme }) => theme.shadow.medium};
`;

/**
 * Shared by the button and the link below, so that both look alike side by side; a change here
 * affects both.
 */
const control = css`
  flex: none;
  padding: 0.5rem;
  border: 0;
  background: none;
  color: ${sidebarColor('icon')};
  font-size: 1.2rem;
  line-height: 1;
  cursor: pointer;
`;

export const TopButton = styled.button(control);
/**
 * Wraps the router's Link, so a click navigates within the app without reloading the page.
 */
export const TopLink = styled(Link)(control);
