namespace Game.Battle;

/// <summary>Stunning blows, each wound up anew with a warning of its own.</summary>
public class FoeStunAttack1 : FoeBaseStunAttack
{
    public new FoeStunAttack1Config config => (FoeStunAttack1Config)base.config;

    protected override float HeroStunTime => config.stunTime;

    protected override bool WindsUpAgain => true;

    public override void runPrepareAction()
    {
        BeginWindUp();
        WindUp(config.prepareTimes.AtOrLast(_currentCount), config.waitingTime);
        WarnAhead(Capped(config.warningTimes.AtOrLast(_currentCount)), attackRange);
    }
}
