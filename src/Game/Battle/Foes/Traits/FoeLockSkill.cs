/*
 * Runs a foe's lock from lockPrepare, which begins it and shows the bonds, to update, which counts
 * it down and ends it. The bonds figure is made at the first lock and kept for later ones until
 * stop removes it. Camera and hidden events keep its place and visibility in step with the foe.
 */
namespace Game.Battle;

/// <summary>Counts the time for which a foe is held in place, and shows what holds it.</summary>
public sealed class FoeLockSkill : FoeBaseSkill
{
    private SkeletonAnimation? bonds;

    public bool ingoreLock { get; private set; }

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        ingoreLock = false;
        Scope.Listen(enemy, it => it.hiddenChangedEvent += OnHiddenChanged);
        WithCamera(PlaceBonds);
    }

    public void lockPrepare(float lockTime)
    {
        enemy.beginLock();
        bonds ??= MakeBonds();
        // The lock has already begun, so without a figure it still runs and ends in update.
        if (bonds == null)
            return;

        INodeAction.stopActionByTag(bonds, Tag.Animate);
        bonds.runSeriesAnimationAsINode(["appear", "hold"]);
        PlaceBonds();
        OnHiddenChanged(enemy.isHidden);
    }

    public override void update(float dt)
    {
        base.update(dt);
        if (!enemy.isLock)
            return;

        enemy.updateLock(dt);
        // Read after updateLock, so the lock ends in the same frame in which its time runs out.
        if (enemy.lockTime > 0)
            return;

        bonds?.runHideActionByAnimationAsINode("disappear");
        enemy.endLock();
    }

    public override void stop(bool dispose)
    {
        INodeChild.removeFromParent(ref bonds);
        base.stop(dispose);
    }

    private SkeletonAnimation? MakeBonds() => enemy.parentNode.PutFigure("eft_skill_39", default, SortingLayer.UnitEffect);

    private void PlaceBonds()
    {
        // The offset is worked out for the layer that holds the bonds, so without a parent there
        // is nothing to place.
        if (bonds is { parent: { } layer })
            bonds.xy = enemy.getBodyOffsetXY(layer, new Vector2(0, enemy.size.Y / 2)) + enemy.SeenAside;
    }

    private void OnHiddenChanged(bool hidden)
    {
        bonds?.visible = enemy.isLock && !hidden;
    }
}
