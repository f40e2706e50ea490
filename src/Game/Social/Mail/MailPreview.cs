namespace Game.Social;

/// <summary>A mailbox with every kind of mail, a mail before and after its claim, and the operator's form.</summary>
public sealed class MailPreview : PlayerPreview
{
    public MailPreview() : base(SamplePlayer.Mid)
    {
        Step("mail comes", () =>
        {
            Hub.mailGetSuccByRequest([Hub.mailDataRoot.config.welcome.Model!]);
            DevSteps.Give("getResetEnergy", 2);
            DevSteps.Give("getProp10", 1);
            Hub.unlockMail(Hub.rewardMailData.instanceDatas[0]);
            Hub.claimMail(Hub.mailData.getInstance(2)!);
        });
        Open("the mailbox", () => new MailWindow());
        Open("the welcome mail", () => new MailInfoWindow(Hub.mailData.getInstance(WelcomeMailConfig.MailId)!, static () => { }));
        Step("claimed", () => Hub.claimMail(Hub.mailData.getInstance(WelcomeMailConfig.MailId)!));
        Open("gems for a guest", () =>
        {
            var mail = Hub.addMailByReward([new(SimpleRewardType.Resource, Resource.Gem, 50)], effectDay: 14);
            (mail.name, mail.desc) = ("迟到的赔礼", "上一封信走丢了。飞飞说不是它的错，是路太长。");
            return new MailInfoWindow(mail, static () => { });
        });
        Open("a notice", () =>
        {
            Hub.unlockMail(Hub.mailData.getInstance(3)!);
            return new MailInfoWindow(Hub.mailData.getInstance(3)!, static () => { });
        });
        Open("no mail", () =>
        {
            foreach (var mail in Hub.mailDataRoot.Mails)
                Hub.deleteMail(mail);
            return new MailWindow();
        });
        Open("the operator's form", () => new MailSetWindow());
        Step("with receivers and a reward", () =>
        {
            Form.recieverNode.addName(["100001", "100002"]);
            Form.rewardNode.addBtn.Clicked.Raise();
        });
        Step("choosing the reward", () =>
            ((MailUI.MailSetRewardCellNode)Form.rewardNode.list.GetChildAt(0)).touchArea.Clicked.Raise());
    }

    private static MailUI.MailSetContentNode Form => Top<MailSetWindow>().viewNode.contentNode;
}
