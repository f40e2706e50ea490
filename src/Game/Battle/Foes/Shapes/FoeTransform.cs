namespace Game.Battle;

/// <summary>The foe goes on to its next stage. Some foes stay hidden until they come back from it.</summary>
public class FoeTransform : FoeBaseShapeChange
{
    public override string sourceStateType => Transform;

    protected override bool DisablesHitFly => enemyData.foeConfig.transform.disableHitFly;

    protected override bool IsInvincible => enemyData.foeConfig.transform.invincible;

    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        if (!enemyData.foeConfig.transform.hide)
            return;

        enemy.increaseHidden();
        enemy.increaseHideUI();
    }

    /// <summary>Raises the stage first, so that the entrance of the new stage follows.</summary>
    public override void runStateStayAction()
    {
        enemy.increaseStage();
        base.runStateStayAction();
    }

    protected override float PlayAnime() => enemy.playTransformAnime();
}
