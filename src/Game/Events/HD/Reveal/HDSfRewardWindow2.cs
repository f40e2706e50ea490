/*
 * Plays the opening of an envelope and, on closing, redeems the reward, passes on to the callback
 * and lets the reward fly to its place in the main interface. The opening waits for an event of
 * the ink effect, or starts at once if there is no effect. The confirm button ends in
 * CloseBtnEvent, and isClosing keeps the closing and a late effect event from getting in each
 * other's way.
 */
using HDUI;

namespace Game.Events;

/// <summary>An envelope that opens and shows its only reward, which was given before.</summary>
public sealed class HDSfRewardWindow2(SimpleRewardListConfig reward, Action? callback)
    : BattleWindow<HDSfRewardWindow2MainNode, HDSfRewardWindow2Node>
{
    /// <summary>
    /// Set once and never cleared, as the window closes only once.
    /// </summary>
    private bool isClosing;

    public override void CloseBtnEvent()
    {
        // A second call would redeem the reward and go on to the callback again.
        if (isClosing || mainNode == null)
            return;

        isClosing = true;
        Redeem(reward);
        RewardWindow.GoOnAfter(reward, callback);
        // Runs before the base call because the flight starts from a cell of this window.
        SendHome();
        base.CloseBtnEvent();
    }

    protected override void OnInit()
    {
        base.OnInit();
        viewNode.itemNode.reload(reward);
        // The name is copied from the cell, so the cell must be loaded first.
        viewNode.nameLabel.Text = viewNode.itemNode.nameLabel.Text;
        viewNode.confirmBtn.Clicked.Add(CloseBtnEvent);
    }

    /// <summary>Two strokes of ink cross, and where they meet the envelope appears.</summary>
    protected override void DoShowAnimation()
    {
        Backdrop.Set(0);
        Backdrop.FadeTo(BackgroundAlpha);
        // Without the effect no trigger would ever come, so the envelope opens right away and
        // OnShown is still reached.
        if (UIEffect.Show("eft_ui_12", this, Size / 2) is not { } strokes)
        {
            viewNode.showAni.Play(OnShown);
            return;
        }

        // The envelope stays invisible until the effect reaches its trigger event.
        viewNode.Alpha = 0;
        Scope.Listen(strokes.state, it => it.EventReached += (_, _, happened) =>
        {
            // The effect can outlast the player's patience: once closing has begun, its event must
            // not start the opening.
            if (isClosing || happened.Name != "event.atk.trigger")
                return;

            viewNode.Alpha = 1;
            viewNode.showAni.Play(OnShown);
        });
        // Started only after the listener is in place, so that the trigger can't be missed.
        strokes.runRemoveActionByAnimation("animation");
    }

    private void SendHome()
    {
        var (cell, tabs) = (viewNode.itemNode, educationNode.uiNode);
        // The target depends on the type, and for props on the id: 1 and 3 fly to the equipment
        // tab, 2 and 4 to the store tab. A reward that matches no case gets no flight, though it
        // has been redeemed all the same.
        switch (cell.rewardCfg)
        {
            case { rewardType: SimpleRewardType.Resource or SimpleRewardType.EquipmentChip }:
                educationNode.runResourceCollectAnimation(cell);
                break;
            case { rewardType: SimpleRewardType.GetProp or SimpleRewardType.GetResource or SimpleRewardType.GetBucket }:
                educationNode.runGetResourceAnimation(cell);
                break;
            case { rewardType: SimpleRewardType.Equipment or SimpleRewardType.Vanity }:
            case { rewardType: SimpleRewardType.Prop, rewardId: 1 or 3 }:
                educationNode.FlyCopy(cell, tabs.equipmentTabBtn);
                break;
            case { rewardType: SimpleRewardType.Prop, rewardId: 2 or 4 }:
                educationNode.FlyCopy(cell, tabs.storeTabBtn);
                break;
        }
    }
}
