/*
 * Shows an art with its effects and, when confirmed, sends a copy of its icon to the cell in the
 * list. The copy is an item node borrowed from the education node and placed on the UI root, so it
 * can fly on after the window has closed. Closing without Confirm starts no flight.
 */
using TalentUI;

namespace Game.Meta;

/// <summary>Presents an inner art. On closing, its icon flies to the art's cell in the talent tab.</summary>
public sealed class MindRewardWindow(MindData mindData) : BattleWindow<MindRewardMainNode, MindRewardNode>
{
    protected override void OnInit()
    {
        base.OnInit();
        PopupWindowSFX = "Reward";
        viewNode.iconNode.reloadMind(mindData);
        viewNode.nameLabel.Text = mindData.name;
        viewNode.descLabel1.Text = mindData.actualPropertyDesc;
        viewNode.descLabel2.Text = mindData.actualDesc;
        viewNode.confirmBtn.Clicked.Add(Confirm);
    }

    private void Confirm()
    {
        GuideDataHandler.PostNotification(GuideNotification.ClickMindRewardWindowConfirmBtnNotification);
        // The flight starts before the window closes, as it needs the icon's position; without a
        // cell the window just closes.
        if (educationNode.uiNode.talentNode.mindNode.scrollToView(mindData) is { } cell)
            FlyTo(cell.ToRoot(cell.Size / 2));
        CloseBtnEvent();
    }

    private void FlyTo(Vector2 target)
    {
        if (educationNode.popItemNode() is not { } item)
            return;

        item.hideBg.SelectedIndex = item.hideLabel.SelectedIndex = 1;
        item.reloadMind(mindData);
        UIRoot.Instance.AddChild(item);
        item.Position = viewNode.iconNode.ToRoot(Vector2.Zero);
        // The target is the cell's centre, but Position is the item's corner: an item of 200 x 200
        // bound for (500, 300) moves to (400, 200).
        var flight = UITweenConvert.moveTo(item, target - item.Size / 2, 0.75f).WithEase(Ease.InQuint);
        flight.Delay = 0.1f;
        flight.OnCompleted = () =>
        {
            // Undoes the hiding before the item goes back, as its next user would otherwise get it
            // without background and label.
            item.hideBg.SelectedIndex = item.hideLabel.SelectedIndex = 0;
            educationNode.pushItemNode(item);
            UIEffect.Play(UIEffect.Arrival, UIRoot.Instance, target);
        };
    }
}
