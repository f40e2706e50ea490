namespace Game.Battle;

/// <summary>
/// Counts the time of a foe's stun and shows its stars. After a number of stuns, some foes can't be stunned for a while.
/// </summary>
public sealed class FoeStunSkill : FoeBaseSkill
{
    private const float AboveHead = 30;

    private SkeletonAnimation? stars;
    private int currentStunCount;
    private float currentIngoreStunDelay;

    public bool ingoreStun { get; private set; }

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        currentStunCount = 0;
        ingoreStun = false;
    }

    public void stunPrepare(float stunTime)
    {
        if (stars == null)
            ShowStars();
        enemy.beginStun();
        var basic = enemyData.foeConfig.basic;
        if (!basic.ignoreStun || ++currentStunCount < basic.ignoreStunCount)
            return;

        ingoreStun = true;
        currentStunCount = 0;
        currentIngoreStunDelay = 0;
    }

    public override void update(float dt)
    {
        base.update(dt);
        if (enemy.isStun)
        {
            enemy.updateStun(dt);
            PlaceStars();
            if (enemy.stunTime <= 0)
                EndStun();
        }

        if (ingoreStun && (currentIngoreStunDelay += dt) >= enemyData.foeConfig.basic.ignoreStunDelay)
            ingoreStun = false;
    }

    public override void stop(bool dispose)
    {
        RemoveStars();
        base.stop(dispose);
    }

    private void EndStun()
    {
        RemoveStars();
        enemy.endStun();
    }

    private void ShowStars()
    {
        stars = SkeletonAnimation_Init.getSkeletonAnimationGGraph("eft_skill_16");
        if (stars?.graph is not { } graph)
            return;

        enemy.mainNode.battleNode.enemyUINode.AddChild(graph);
        stars.enableSort = false;
        stars.zLayer = SortingLayer.Default;
        stars.setAnimation("skill1", true);
        PlaceStars();
    }

    private void PlaceStars()
    {
        if (stars?.graph is not { Parent: { } layer } graph)
            return;

        graph.Visible = !enemy.isHidden;
        graph.Position = enemy.getHeadXY(layer, new Vector2(0, -AboveHead));
    }

    private void RemoveStars()
    {
        stars?.graph?.Dispose();
        stars = null;
    }
}
