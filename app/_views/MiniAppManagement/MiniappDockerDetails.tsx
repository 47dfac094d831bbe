/*
 * Shows the address of a mini app's container image, links to the tools a developer needs, and a
 * series of shell commands to copy. The commands are only text: commandsFor fills the image's
 * address into those that need it, and nothing here runs them. Links are opened through
 * openExternalLink instead of the anchor's own navigation.
 */
import { HorizontalLine } from 'app/_components/FormElements/HorizontalLine';
import { PreFormattedWithCopy } from 'app/_components/FormElements/PreFormattedWithCopy';
import { Actions, CancelAction } from 'app/_components/Modals/modalBodies/actions';
import { type PhraseId, Translate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { openExternalLink } from 'app/native/openExternalLink';
import type { MiniApp } from 'app/vantor/hooks/miniApps/query/useMiniApps';
import { ExternalLink } from 'lib/components/ExternalLink';
import { CONFIG } from 'lib/config';
import { styled, T6 } from 'lib/styling';
import { Scroller } from './dialogParts';
import { resourcesOf } from './miniAppRecord';

/** The words in braces are for the developer to replace. */
function commandsFor(image: string): [PhraseId, string][] {
  // The registry is what stands before the first slash: "host/team/app" gives "host". docker login
  // takes that host, while pull, commit and push need the whole image address.
  const [registry] = image.split('/');
  // Each pair is a label's phrase id and its command. The id also serves as the React key of the
  // rendered list, so no id may occur twice. The two logins are alternatives: the first runs the
  // docker command that get-login prints, the second pipes a password into docker login and so has
  // to name the registry itself.
  return [
    ['configure_aws_label', 'aws configure'],
    ['docker_login_v_1', '$(aws ecr get-login --no-include-email --region us-east-1)'],
    [
      'docker_login_v_2',
      `aws --region us-east-1 ecr get-login-password | docker login --username AWS --password-stdin ${registry}`,
    ],
    ['pull_down_the_container', `docker pull ${image}:latest`],
    ['docker_images_label', 'docker images'],
    [
      'docker_running_an_image_label',
      'docker run -p 8081:80 -v {local_code_folder}:{folder_inside_container} -d -t {image_id}',
    ],
    ['docker_see_containers_label', 'docker ps'],
    ['docker_bash_label', 'docker exec -it {container_id} bash'],
    [
      'docker_copy_files_label',
      'docker cp ~/{local_code_folder}/. {container_id}:/{folder_inside_container}/',
    ],
    [
      'docker_commit_label',
      `docker commit --change='CMD /root/run_apache.sh' -c "EXPOSE 80"  {container_id} ${image}:latest`,
    ],
    ['docker_push_label', `docker push ${image}`],
    ['docker_stop_container', 'docker stop {container_id}'],
  ];
}

/** How a developer runs and changes a mini app's container. */
export default function MiniappDockerDetails({
  data,
  closeModal,
}: {
  data: MiniApp;
  closeModal: () => void;
}) {
  // The links take their text as a string, which translate returns; the Translate element used for
  // the labels wouldn't fit there.
  const { translate } = useTranslation();
  const { imageUrl } = resourcesOf(data);
  const { documentation, installCloudTool, installContainerTool } = CONFIG.containerHelpUrls;
  return (
    <>
      <Scroller>
        <PreFormattedWithCopy label={<Translate id="container_url" />} text={imageUrl} />
        <HorizontalLine />
        <Note>
          <Translate id="docker_cheat_sheet" />
          <Outside url={documentation} text={documentation} />
        </Note>
        <Note>
          <Translate id="docker_install_links_label" />
          <br />
          <Outside url={installCloudTool} text={translate('install_cloud_tool')} />
          <br />
          <Outside url={installContainerTool} text={translate('install_container_tool')} />
        </Note>
        <HorizontalLine />
        {commandsFor(imageUrl).map(([labelId, command]) => (
          <PreFormattedWithCopy
            key={labelId}
            padded
            label={<Translate id={labelId} />}
            text={command}
          />
        ))}
      </Scroller>
      <Actions>
        <CancelAction text={<Translate id="close" />} onClick={closeModal} />
      </Actions>
    </>
  );
}

const Outside = ({ url, text }: { url: string; text: string }) => (
  <ExternalLink
    url={url}
    text={text}
    onClick={(event) => {
      // Without this the anchor would also follow its own address, and the page would be opened a
      // second time besides the call below.
      event.preventDefault();
      openExternalLink(url);
    }}
  />
);

/**
 * The documentation link shows its full address as its text. Such a long unbroken word may wrap at
 * any character here, so it can't widen the dialog.
 */
const Note = styled(T6.withComponent('p'))`
  margin: 0 0 0.5rem;
  overflow-wrap: anywhere;
`;
