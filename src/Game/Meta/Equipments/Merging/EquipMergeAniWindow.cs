/*
 * Plays a merge and triggers it midway. The first OnShown starts the flights of the materials and,
 * alongside them, the sequence of the result icon. That sequence calls onAniComplete, which raises
 * aniCompleteEvent and reads instances straight afterwards, so the listener must set them before
 * it returns. Without instances the window closes; otherwise the details appear. Until their
 * animation ends, isPlaying blocks touches and quitting.
 */
using CommonUI;
using EquipmentUI;

namespace Game.Meta;

/// <summary>The merge animation: the materials form a ring and fly together, then the result appears with its details.</summary>
public sealed class EquipMergeAniWindow : PopupWindow<EquipMergeAniMainNode, EquipMergeAniNode>
{
    /// <summary>
    /// Durations are counted in frames of 1/30 s, so 20 * Frame is about 0.67 s.
    /// </summary>
    private const float Frame = 1 / 30f;
    private const float RingRadius = 400, Rise = 220;

    private readonly EquipMergeData mergeData;
    private readonly EquipManagerMergeCellNode cellNode;
    private bool hasStarted, isPlaying = true;

    /// <param name="cellNode">The recipe's cell; the materials fly out of its slots.</param>
    public EquipMergeAniWindow(EquipMergeData mergeData, EquipManagerMergeCellNode cellNode)
    {
        (this.mergeData, this.cellNode) = (mergeData, cellNode);
        (HadPopupAni, BackgroundAlpha) = (false, 0.97f); // hides the title of the page behind it
    }

    /// <summary>Raised when the pieces are to be merged. The listener merges them and sets <see cref="instances"/>.</summary>
    public event Action<EquipMergeAniWindow, EquipMergeData>? aniCompleteEvent;

    public List<EquipmentInstance> instances { get; set; } = [];

    public override bool CanAppQuit => !isPlaying;

    private Vector2 centerPoint => viewNode.Size / 2;

    private Vector2 MeetingPoint => centerPoint - new Vector2(0, Rise);

    public override void CloseBtnEvent()
    {
        // The list is empty when the merge gave nothing; then no icon flies to the equipment tab.
        if (instances.Count > 0)
            educationNode.FlyCopy(viewNode.resultNode.weaponIconNode, educationNode.uiNode.equipmentTabBtn);
        base.CloseBtnEvent();
    }

    protected override void OnShown()
    {
        base.OnShown();
        // Derived from isPlaying rather than set to false, so showing the window again after the
        // animation leaves it usable.
        Touchable = !isPlaying;
        if (!hasStarted)
            startAni();
    }

    private void startAni()
    {
        hasStarted = true;
        // The order matters: a piece's index here is also the index of its slot in cellNode, from
        // which it takes off.
        var pieces = mergeData.AllSlots.Select(static slot => slot.selectedInstance).ToList();
        foreach (var (place, piece) in pieces.Index())
        {
            // The ring has one more place than there are pieces; the place at the top stays free.
            var angle = -(place + 1) * MathF.Tau / (pieces.Count + 1) - MathF.PI / 2;
            // With three pieces the step is 90°: they go to the left (-400, 0), the bottom (0,
            // 400) and the right (400, 0).
            FlyMaterial(piece, cellNode.SlotNode(place), RingRadius * new Vector2(MathF.Cos(angle), MathF.Sin(angle)));
        }

        RaiseResult();
    }

    private void FlyMaterial(EquipmentInstance? piece, UIObject slot, Vector2 ringPoint)
    {
        var icon = WeaponIconNode.CreateInstance()!;
        icon.reload(piece);
        // With the pivot as anchor, Position means the icon's centre, which the slot centre and
        // the ring points below rely on.
        icon.SetPivot(0.5f, 0.5f, asAnchor: true);
        viewNode.AddChild(icon);
        icon.Position = slot.ConvertTo(slot.Size / 2, viewNode);
        UIAction.createSequence(icon)
            .Append(UITweenConvert.scaleTo(icon, new Vector2(1.6f), 20 * Frame))
            .Join(UITweenConvert.moveTo(icon, centerPoint + ringPoint, 20 * Frame))
            .Append(UITweenConvert.moveTo(icon, MeetingPoint, 5 * Frame))
            .Call(UIAction.removeCallBack(icon));
    }

    /// <summary>
    /// The swelling takes 25 frames, as long as a material's flight of 20 + 5, so the flash comes
    /// when the materials meet. The merge is triggered two frames later, and the icon settles on
    /// its seat after 59 frames in all.
    /// </summary>
    private void RaiseResult()
    {
        var (icon, seat) = (viewNode.aniIcon, viewNode.resultNode.weaponIconNode);
        // The factors below multiply this enlarged scale: the peak is 1.95 * 1.2 = 2.34 times the
        // seat's scale, and the icon ends at 1.2 times.
        var scale = icon.Scale = 1.2f * seat.Scale;
        UIAction.createSequence(icon)
            .Append(UITweenConvert.scaleTo(icon, 1.95f * scale, 25 * Frame))
            .Join(UITweenConvert.moveTo(icon, MeetingPoint, 18 * Frame).WithEase(Ease.OutExpo))
            .Call(Flash)
            .Append(UITweenConvert.scaleTo(icon, 1.2f * scale, 2 * Frame))
            .Call(onAniComplete)
            .Append(UITweenConvert.scaleTo(icon, 1.75f * scale, 2 * Frame))
            .Wait(20 * Frame)
            .Append(UITweenConvert.scaleTo(icon, scale, 10 * Frame))
            .Join(UITweenConvert.moveTo(icon, seat.ConvertTo(seat.Size / 2, viewNode), 10 * Frame));
    }

    private void Flash()
    {
        viewNode.lightLoader.Alpha = 1;
        UITweenConvert.fadeTo(viewNode.lightLoader, 0, 1.1f);
    }

    private void onAniComplete()
    {
        aniCompleteEvent?.Invoke(this, mergeData);
        // Also the way out when nobody listens to the event, since instances then stays empty.
        if (instances.Count == 0)
        {
            CloseBtnEvent();
            return;
        }

        var (icon, result) = (viewNode.aniIcon, viewNode.resultNode);
        icon.reload(instances[0]);
        icon.Alpha = 1;
        UIEffect.Play("eft_ui_7", icon, icon.Size / 2, scale: 2);
        result.reload(educationNode, instances, CloseBtnEvent);
        result.Visible = true;
        result.ani.Play(() => (isPlaying, Touchable) = (false, true));
    }
}
