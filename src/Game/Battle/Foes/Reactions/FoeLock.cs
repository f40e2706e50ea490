namespace Game.Battle;

/// <summary>The foe is held in place by a hit.</summary>
public sealed class FoeLock : FoeBaseHeld
{
    public override string sourceStateType => Lock;

    protected override float WholeTime => enemy.negativeConfig?.effectTime ?? 0;

    protected override float PlayFirst() => enemy.playHurtAnime();

    protected override void PlayRest() => enemy.playLockAnime();
}
