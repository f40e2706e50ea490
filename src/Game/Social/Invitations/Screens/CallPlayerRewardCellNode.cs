/*
 * Draws one slot and handles its buttons. The handlers are added once in OnCreated and read the
 * fields that reload sets, so a cell can be filled again with another slot. A claim first marks
 * the slot through EducationData and then gives the reward.
 */
using EducationUI;

namespace CallUI;

/// <summary>The slot of an invitee. Its button claims the reward, or copies the code while the slot is empty.</summary>
public sealed partial class CallPlayerRewardCellNode
{
    private EducationNode educationNode = null!;
    private CallForm form = null!;
    private CallRewardData rewardData = null!;

    public void reload(EducationNode educationNode, CallForm form, CallRewardData rewardData)
    {
        (this.educationNode, this.form, this.rewardData) = (educationNode, form, rewardData);
        (kind.SelectedPage, Size) = (form.Key, form.SlotSize);
        (bg.Url, guestLoader.Url) = (form.Picture("Slot"), form.Picture($"Guest{rewardData.id}"));
        rewardList.FillRewards(rewardData.config.reward, rewardData.status == CallSlotStatus.Claim);
        reloadSlotStatus();
    }

    protected override void OnCreated()
    {
        // Both buttons share a handler, which goes by the slot's status and not by the button that
        // was clicked.
        getBtn.Clicked.Add(getBtnEvent);
        inviteBtn.Clicked.Add(getBtnEvent);
    }

    private void reloadSlotStatus()
    {
        // The id of a slot is also the number of invitees it asks for: with 2 invitees, the empty
        // slot 3 shows 2/3.
        var (needed, invited) = (rewardData.id, form.Root.setUserCount);
        var isFilled = rewardData.status is CallSlotStatus.Unlock or CallSlotStatus.Claim;
        status.SelectedPage = rewardData.status == CallSlotStatus.Claim ? "claimed" : isFilled ? "unlocked" : "locked";
        nameLabel.Text = isFilled ? Markup.Escape(rewardData.uNm ?? "") : "";
        // A filled slot shows its full number, such as 2/2, without reading setUserCount, which is
        // 0 after loading until a record arrives.
        descLabel.Text = isFilled
            ? LocalizedUtils.Format("将秘籍传授给{0}位玩家({1}/{2})", needed, needed, needed)
            : LocalizedUtils.Format("将秘籍传授给{0}位玩家([color=#FE7B00]{1}[/color]/{2})", needed, invited, needed);
        progressBar.Max = needed;
        progressBar.Value = isFilled ? needed : Math.Min(needed, invited);
    }

    private void getBtnEvent()
    {
        var (hub, slot) = (educationNode.mainData, rewardData); // a claim fills the list anew
        if (slot.status == CallSlotStatus.Lock)
        {
            if (CallWindow.codeTips(form))
                return;

            // The code can't be null here, as codeTips has returned false.
            Device.Clipboard = form.Root.code!;
            Toast.Show("秘籍编号复制成功！快去把你的绝世秘籍分享给好友！");
        }
        else if (hub.claimCallReward(form, slot))
        {
            // Reached only if the claim has just changed the status, so a second click on the same
            // slot gives nothing.
            educationNode.onClaimReward(hub.GiveOfEvent(form.Event, slot.config.reward));
        }
    }
}
