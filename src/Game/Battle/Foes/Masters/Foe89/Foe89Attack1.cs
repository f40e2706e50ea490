namespace Game.Battle;

/// <summary>
/// The gate guard makes three strikes: from above, a thrust, and from below. Each has its own wind-up and mark.
/// </summary>
public sealed class Foe89Attack1 : FoeAttack
{
    public const int attackCount = 3;

    private const int FirstPose = 2;

    private int curAttackCount;

    public override void DidEnter(State? previous)
    {
        curAttackCount = 0;
        base.DidEnter(previous);
    }

    public override void playAttackPrepareAnime() => Clock.Start(enemy.playAnime($"atkpre{FirstPose + curAttackCount}", false));

    public override void playAttackAnime() => Clock.Start(enemy.playAnime($"atk{FirstPose + curAttackCount}", false));

    public override void runOverAction()
    {
        if (++curAttackCount < attackCount)
            prepare();
        else
            base.runOverAction();
    }
}
