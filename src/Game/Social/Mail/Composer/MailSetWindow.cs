/*
 * Gathers the operator's entries into a MailSetQuery and sends it with MailSetHttpRequest. OnInit
 * wires the button to Send, which locks it and waits for the answer. Success asks for the mails
 * again and closes the window; failure unlocks the button and keeps the entries for another try.
 */
using MailUI;
using Messages;

namespace Game.Social;

/// <summary>The operator's form for a mail. It is opened from the console, and only a server with the console accepts the mail.</summary>
public sealed class MailSetWindow : PopupWindow<MailSetMainNode, MailSetNode>
{
    private readonly MailSetHttpRequest request = new();

    protected override void OnInit()
    {
        base.OnInit();
        viewNode.contentNode.rewardNode.reload(educationNode);
        viewNode.okBtn.Clicked.Add(Send);
    }

    private void Send()
    {
        var sending = Scope.Fresh("sending");
        request.initialize();
        sending.Defer(request.discard);
        sending.Listen(request, it =>
        {
            it.requestSuccEvent += _ => Sent();
            it.requestFailEvent += _ => Refused();
        });
        // Locked before the request starts, so that a second tap can't send the mail twice. Only
        // Refused unlocks it, as Sent closes the window.
        viewNode.okBtn.Touchable = false;
        request.request(Query());
    }

    private void Sent()
    {
        // EducationData takes in the answer to this request, so the new mail can reach the mailbox
        // without a restart.
        HttpUtils.Instance.mailGetRequest.request();
        CloseBtnEvent();
    }

    private void Refused()
    {
        viewNode.okBtn.Touchable = true;
        Toast.Show("没有寄出，请检查标题、收件人和奖励");
    }

    private MailSetQuery Query()
    {
        var form = viewNode.contentNode;
        var toAll = form.recieverNode.selectedAllPlayer;
        // The merge works on a new list, so the operator's own rows stay separate if the mail is
        // refused.
        SimpleRewardListConfig rewards = [.. form.rewardNode.rewardList];
        rewards.merge(mergeEquip: true);
        return new MailSetQuery
        {
            Name = form.titleNode.title.Text,
            Desc = form.contentNode.Text,
            Range = toAll ? "all" : "crowd",
            UserIds = { toAll ? [] : form.recieverNode.nameList },
            Order = form.titleNode.priority,
            Forever = form.titleNode.forever,
            Top = form.titleNode.top,
            Rewards = { rewards.toIntCacheData() },
        };
    }
}
