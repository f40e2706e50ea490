using CommonUI;
using EquipmentUI;

namespace Game.Meta;

/// <summary>Picks the spares for a star. In the tutorial a hand points at them one after another.</summary>
public sealed class EquipmentMaterialWindow(EquipmentInstance instance, List<EquipmentInstance> picks, Action? callBack = null)
    : SparePickerWindow<EquipmentMaterialMainNode, EquipmentMaterialNode>(picks, callBack)
{
    private const float HandScale = 0.7f;

    private GestureNode? gestureNode;
    private int pointedAt;

    public bool showSkillUp { get; set; }

    protected override EquipmentData? RaisesSkill => showSkillUp ? instance.equipmentData : null;

    private int materialCount => educationData.getCompoundCount(instance);

    public void startGestureGuide()
    {
        if (gestureNode == null)
        {
            gestureNode = GestureNode.CreateInstance()!;
            (gestureNode.Scale, gestureNode.Visible, List.Scroll!.TouchEnabled) = (new Vector2(HandScale), false, false);
            UIRoot.Instance.AddChild(gestureNode);
            var hint = Scope.Fresh(nameof(gestureNode));
            hint.Defer(gestureNode.Dispose);
            hint.EveryFrame(_ => updateGesture());
        }

        nextGestrueGuide();
    }

    public override void CloseBtnEvent()
    {
        if (gestureNode == null || !GuideDataHandler.Instance.IsGuiding) // the lesson leaves who does nothing for long
            base.CloseBtnEvent();
    }

    protected override void OnInit()
    {
        equipList =
            [.. equipList.OrderBy(spare => spare.equipmentData != instance.equipmentData).ThenBy(static spare => spare.level)];
        base.OnInit();
    }

    protected override bool Accepts(EquipmentInstance spare) => !PieceTexts.Refuses(
        materialList.Count >= materialCount ? "材料的数量已经足够，可以去升星了" : PieceTexts.RefusalOfSpare(spare));

    protected override void reloadMaterialCount()
    {
        viewNode.descLabel.Text = LocalizedUtils.Format(
            materialList.Count < materialCount ? "已选中（[color=#fc4d3a]{0}[/color]/{1})" : "已选中（{0}/{1})",
            materialList.Count, materialCount);
        nextGestrueGuide();
    }

    protected override void onClickConfirmBtn()
    {
        GuideDataHandler.PostNotification(GuideNotification.ClickUpgradeMatrialWindowConfirmBtnNotification);
        CloseBtnEvent();
    }

    /// <summary>Moves the hand to the next free spare. Removes it when no more is needed: it blocks the close button.</summary>
    private void nextGestrueGuide()
    {
        if (gestureNode == null)
            return;

        pointedAt = equipList.FindIndex(spare => !materialList.Contains(spare) && educationData.IsToSpare(spare));
        if (pointedAt < 0 || materialList.Count >= materialCount)
            stopGestureGuide();
        else
            List.ScrollToItem(pointedAt, animate: true);
    }

    private void updateGesture()
    {
        if (gestureNode != null && List.GetItem(pointedAt) is { } cell)
            (gestureNode.Position, gestureNode.Visible) = (cell.ToRoot(cell.Size / 2), true);
    }

    private void stopGestureGuide()
    {
        Scope.Drop(nameof(gestureNode));
        (gestureNode, List.Scroll!.TouchEnabled) = (null, true);
        GuideDataHandler.PostNotification(GuideNotification.UpgradeMatrialWindowGestureGuideCompleteNotification);
    }
}
