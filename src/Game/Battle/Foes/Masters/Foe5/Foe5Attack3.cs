namespace Game.Battle;

/// <summary>Several places around the hero are marked. The tutor takes one of them, and rulers fall on the others.</summary>
public sealed class Foe5Attack3 : Foe5BaseBlinkAttack
{
    public new PlacesConfig config => (PlacesConfig)base.config;

    public override void runPrepareAction()
    {
        var (middle, seats) = (Shots.TargetFoot, config.pos.InDrawnOrder(config.seq));
        Blink.MoveTo(middle + seats.getRandomOneByRemove());
        base.runPrepareAction();
        foreach (var seat in seats)
            DropRuler(config.bulletConfig!, enemy.getMovePosition(middle + seat), FallAnime(IntConvert.toCCRandomIndex(RulerLooks)), 1);
    }
}
