/*
 * A pillar for show consists of a rising figure and a ground figure, and lasts for one play of its
 * rise. start places both and sets the countdown, update runs it down and calls stop, and stop
 * removes the figures and raises deleteLater, by which the owning bullet knows to drop the pillar
 * from its list.
 */
namespace Game.Battle;

/// <summary>A pillar in the ring of a <see cref="QTGBullet1"/>. It hurts nobody.</summary>
public sealed class QTGBulletObject : UnitObject
{
    internal const string Ground = "eft_skill_27";

    private SkeletonAnimation? _bulletSa;
    private SkeletonAnimation? _groupSa;
    private float left;

    public required BulletInstanceData instanceData { get; init; }

    public Vector2 pos { get; init; }

    public bool deleteLater { get; private set; }

    public override void start()
    {
        _bulletSa = unit.parentNode.PutFigure(instanceData.config.sa, pos, SortingLayer.Unit, sorted: true);
        _groupSa = unit.node.PutFigure(Ground, Vector2.Zero, SortingLayer.GroundEffect);
        updateAttachment(instanceData.config.sa);
        _groupSa?.setAnimation("skilldown1", false);
        left = SkeletonAnimation.SetAnimation(_bulletSa, RandomRise());
    }

    public override void update(float dt)
    {
        if ((left -= dt) <= 0)
            stop();
    }

    /// <summary>
    /// May run twice, from the countdown and from the owner; the cleared fields leave the second
    /// call nothing to remove.
    /// </summary>
    public override void stop()
    {
        _bulletSa?.removeFromParent();
        _groupSa?.removeFromParent();
        _bulletSa = _groupSa = null;
        deleteLater = true;
    }

    /// <summary>Shows the weapon from which the bullet comes on the pillar.</summary>
    public void updateAttachment(string saKey)
    {
        // The slot name serves twice, to find the effect's configuration and then the weapon in
        // its Spine table. If either lookup fails, the figure keeps its own look.
        if (_bulletSa != null && instanceData.slotName is { } slot
            && UnitEffectDataHandler.Instance.getEffectConfig(saKey, slot)?.Spine.GetValueOrDefault(slot) is { } weapon)
            SkeletonAnimation_Init.updateSlot(_bulletSa, weapon);
    }

    internal static string RandomRise() => $"skillup{IntConvert.toCCRandomIndex(3) + 1}";
}
