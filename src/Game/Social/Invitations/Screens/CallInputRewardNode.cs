/*
 * Shows one of three pages, which reloadInput chooses: the input, a waiting page while a code is
 * being sent, or the tasks. CallWindow calls reload on opening; after that a click, an applied
 * record or a failed request chooses the page again. Success is not handled here, because
 * EducationData stores the answer and the root's RecordApplied leads back to reloadInput.
 */
using EducationUI;

namespace CallUI;

/// <summary>The input for another player's code. Once one is entered, it lists the event's tasks.</summary>
public sealed partial class CallInputRewardNode
{
    private CallForm form = null!;

    private static InviteCodeClaimHttpRequest? Request => HttpUtils.Instance?.inviteCodeClaimRequest;

    /// <summary>
    /// The request belongs to HttpUtils and not to this node, so a code sent for one event counts
    /// as waiting for the others too.
    /// </summary>
    private static bool IsWaiting => Request?.status == HttpStatus.Send;

    public void reload(EducationNode educationNode, CallForm form)
    {
        Scope.Renew(educationNode);
        this.form = form;
        bg.Url = form.Picture("Gate");
        inputNode.inputLabel.Prompt = LocalizedUtils.StringForKey("请输入9位数秘籍编号");
        if (form.Event.currData is { } content)
            ShowTasks(educationNode, content);
        Scope.On(inputNode.okBtn.Clicked, inputBtnEvent);
        Scope.Listen(form.Root, it => it.RecordApplied += reloadInput);
        Scope.Listen(Request, it => it.requestFailEvent += _ =>
        {
            reloadInput();
            TellRefusal(it.responseParam.status);
        });
        reloadInput();
    }

    private static void TellRefusal(int status)
    {
        if (InviteRefusal.TextOf(status) is { } sentence)
            Toast.Show(sentence);
    }

    /// <summary>A task pays the entry of the content's table "reward" with the same index.</summary>
    private void ShowTasks(EducationNode educationNode, HDContentData content)
    {
        // Cells look up their reward by the task's index, so this list needs at least as many
        // entries as there are tasks.
        var rewards = content.rewardList.ConvertAll(static entry => entry.config.free);
        list.Fill(content.taskList, (CallTaskCellNode cell, HDTaskData task, int i) => cell.reload(educationNode, form, task, rewards[i]));
        promiseList.FillRewards([.. rewards.SelectMany(static reward => reward)], isClaimed: false);
    }

    private void reloadInput()
    {
        status.SelectedPage = IsWaiting ? "connnect" : form.Root.unlockTask ? "reward" : "input";
        // One sentence serves all events, so the event's own color is put in after formatting. The
        // name is escaped to keep brackets in it from acting as markup, and is empty while there
        // is no inviter.
        titleLabel3.Text = LocalizedUtils.Format(
            "你已获得 [color=#ffbe3f]{0}[/color] 的秘籍传授\n快来完成更多成长任务，领取奖励",
            Markup.Escape(form.Root.getUserList.FirstOrDefault()?.uNm ?? "")).Replace("#ffbe3f", form.InviterColor);
    }

    private void inputBtnEvent()
    {
        if (IsWaiting)
            return;

        var code = inputNode.inputLabel.Text;
        // Only a code that passes these checks is sent: "12345" fails by its length, and the
        // player's own code is refused with the server's wording but without a request.
        if (code is "")
            TellRefusal(InviteRefusal.UnknownCode);
        else if (code.Length != CallDataRoot.CodeLength)
            Toast.Show("请输入9位数秘籍编号");
        else if (code == form.Root.code)
            TellRefusal(InviteRefusal.OwnCode);
        else
            Request?.request(code, form.Key);
        reloadInput();
    }
}
