namespace Game.Battle;

/// <summary>The foe goes back to the stage before. If something interrupts that, it stays in its stage.</summary>
public class FoeRetransform : FoeBaseShapeChange
{
    public override string sourceStateType => Retransform;

    protected override bool DisablesHitFly => enemyData.foeConfig.retransform.disableHitFly;

    protected override bool IsInvincible => enemyData.foeConfig.retransform.invincible;

    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        if (!enemyData.foeConfig.transform.hide)
            return;

        enemy.decreaseHidden();
        enemy.decreaseHideUI();
    }

    public override void WillExit(State? next, bool disposed)
    {
        base.WillExit(next, disposed);
        if (isStateOver && !disposed)
            enemy.decreaseStage();
    }

    protected override float PlayAnime() => enemy.playRetransformAnime();
}
