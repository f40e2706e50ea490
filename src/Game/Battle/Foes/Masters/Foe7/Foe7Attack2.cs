namespace Game.Battle;

/// <summary>The scribe summons copies of himself.</summary>
public sealed class Foe7Attack2 : Foe7BaseCall
{
    private const float WritingTime = 0.5f;

    protected override AttackStep Call()
    {
        if (config.summon != null)
            enemy.addSummonObject(config.summon, attackTarget);
        return WritingTime;
    }
}

/// <summary>The scribe calls his copies back, and waits until none is left.</summary>
public sealed class Foe7Attack4 : Foe7BaseCall
{
    private const float Patience = 10;

    public override void WillExit(State? next, bool disposed)
    {
        enemy.stopSummonBack();
        base.WillExit(next, disposed);
    }

    protected override AttackStep Call()
    {
        enemy.startSummonBack();
        return AttackStep.Until(() => enemy.avatarType == FoeAvatarType.None, Patience);
    }
}

/// <summary>The scribe writes in the air for as long as his call takes.</summary>
public abstract class Foe7BaseCall : FoeAttack
{
    public override bool IsHarmful => false;

    protected override bool KeepsFacing => false;

    public override void prepare() => Perform(Write());

    protected abstract AttackStep Call();

    private IEnumerable<AttackStep> Write()
    {
        enemy.disableHitFlyByState = true;
        yield return Play("atk2-1");
        enemy.playAnime("atk2-2", true);
        yield return Call();
        stateOver();
    }
}
