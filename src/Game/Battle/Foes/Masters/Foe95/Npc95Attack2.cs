namespace Game.Battle;

/// <summary>
/// The washerman as an ally: he goes up at once, stays in the air for a second, and his strike takes half the time.
/// </summary>
public sealed class Npc95Attack2 : Foe95Attack2
{
    protected override bool StaysBriefly => true;

    public override void runBlinkPrepareAction()
    {
        base.runBlinkPrepareAction();
        Clock.Start(0);
    }

    public override void playAttackAnime()
    {
        base.playAttackAnime();
        Clock.Length /= 2;
    }
}
