/*
 * Ties the mails' config root and data root together under the module key "mail".
 */
namespace Game.Social;

public sealed class MailDataHandler : SimpleDataHandler<MailConfigRoot, MailDataRoot, MailDataHandler>
{
    public override string module => "mail";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}
