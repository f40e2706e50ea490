/*
 * Walks through an invitation event by filling the real game state and showing its windows on top.
 * The order of the steps matters: "his manual" stores a name and a record, and the steps after it
 * switch pages in the window that it opened or show the same data. The subclasses only choose the
 * event and the week.
 */
using Messages;

namespace Game.Social;

/// <summary>An invitation event, from the choice of a name to a team of three and an inviter's tasks.</summary>
public abstract class CallPreview : EventPreview
{
    private static readonly string[] Invitees = ["小師妹", "隔壁老王", "一盞茶"];

    protected CallPreview(CallForm form, int week) : base(week)
    {
        Open("choosing a name", () => new CallWindow(form));
        Step("entering a code", () => Top<CallWindow>().viewNode.tab.SelectedPage = "input");
        Open("his manual", () =>
        {
            Hub.setCallName(form, "老江湖");
            // Takes the path of a server answer, so three free slots are filled and unlocked, one
            // for each name in Invitees.
            Hub.inviteCodeGetSuccByRequest(form.Key, new InviteCodeGetModel
            {
                InviteCode = "520131488",
                GetUsers = { new InviteCodeGetUserModel { UserId = "inviter", Name = "大師兄" } },
                SetUsers = { Invitees.Select(static name => new InviteCodeGetUserModel { UserId = name, Name = name, MaxStage = 120 }) },
            });
            // Possible only after the record: until then the slot is empty, and claimSlot expects
            // the status Unlock.
            Hub.claimCallReward(form, form.Root.setUserList[0]);
            return new CallWindow(form);
        });
        Step("his team", () => Top<CallWindow>().viewNode.tab.SelectedPage = "team");
        Step("his tasks", () =>
        {
            Top<CallWindow>().viewNode.tab.SelectedPage = "input";
            Hub.statTG(new TaskParameters(12));
        });
        Open("sharing", () => new CallShareWindow(form));
        Open("the rules", () => new CallRulesWindow(form));
    }
}

public sealed class CallGrovePreview() : CallPreview(CallForm.First, week: 1);

public sealed class CallLibraryPreview() : CallPreview(CallForm.Second, week: 3);

public sealed class CallLakePreview() : CallPreview(CallForm.Third, week: 5);
