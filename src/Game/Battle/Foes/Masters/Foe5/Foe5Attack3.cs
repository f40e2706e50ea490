namespace Game.Battle;

/// <summary>The tutor takes one of several seats round the hero, and rulers fall on the others.</summary>
public sealed class Foe5Attack3 : Foe5BaseBlinkAttack
{
    public new Foe5Attack3Config config => (Foe5Attack3Config)base.config;

    public override void runPrepareAction()
    {
        var (middle, seats) = (Shots.TargetFoot, config.pos.InDrawnOrder(config.seq));
        Blink.MoveTo(middle + seats.getRandomOneByRemove());
        base.runPrepareAction();
        foreach (var seat in seats)
            DropRuler(config.bulletConfig!, enemy.getMovePosition(middle + seat), FallAnime(IntConvert.toCCRandomIndex(RulerLooks)), 1);
    }
}
