/*
 * Gives other code short ways to the battle's stage, chapter, targets and screen area. Stage calls
 * go straight to stageObj, which must exist by then, while chapter data may be missing. Pausing
 * and resuming set one flag and then reload the play speed.
 */
namespace Game.Battle;

partial class BattleObject
{
    public void collectInternalForce(Foe foe, double internalForce, LeaveBattleType leaveBattleType = LeaveBattleType.Death, bool needAni = true) =>
        stageObj.collectInternalForce(foe, internalForce, leaveBattleType, needAni);

    /// <summary>Creates a coloured circle on the ground.</summary>
    public CCSprite getRangeCircleSprite(
        INode parentNode, float scale, Vector2 xy, Color color, float alpha = 0.1f, string zLayer = SortingLayer.Ground, int zOrder = 1000)
    {
        var circle = AddCircle(parentNode, scale, xy, zLayer, zOrder);
        circle.color = color;
        circle.alpha = alpha;
        return circle;
    }

    public void pauseEngine()
    {
        // The flag changes before the reload, so that the reload already finds the new value.
        enginePaused = true;
        reloadPlaySpeed();
    }

    public void resumeEngine()
    {
        enginePaused = false;
        reloadPlaySpeed();
    }

    /// <summary>
    /// Missing chapter data counts as not passed.
    /// </summary>
    public bool isPassedChapter => chapterData is { passStatus: true };

    /// <summary>
    /// 0 stands for having no chapter data.
    /// </summary>
    public int actualChapterId => chapterData?.id ?? 0;

    public bool isStageOver => stageObj.isStageOver;

    public void updateStage(float dt) => stageObj.update(dt);

    public void changeStageOnlyNum(int targetStage) => stageObj.changeStage(targetStage);

    /// <summary>
    /// Does nothing when nobody listens to the event.
    /// </summary>
    public void triggerUnitExit(Unit unit) => unitExitEvent?.Invoke(unit);

    public void removeFoeTarget(HealthUnit u) => foeTargets.Remove(u);

    public float unitScale => 1.2f;

    /// <summary>
    /// One number fills both axes, giving (1.2, 1.2), so units keep their proportions.
    /// </summary>
    public Vector2 unitVectorScale => new(unitScale);

    /// <summary>The part of the field that the screen shows.</summary>
    public Rect battleBox => BattleUtils.Instance.designRect;

    public Vector2 center => battleBox.Center;

    /// <summary>The material of all solid colliders, which lets units slide along walls.</summary>
    public Engine.Collision.ColliderMaterial sharedMaterial => default;
}
