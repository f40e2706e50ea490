/*
 * Plays the hitback animation, then holds the foe until effectTime has passed; without a
 * negativeConfig only the animation counts.
 */
namespace Game.Battle;

/// <summary>The foe staggers back from a hit.</summary>
public sealed class FoeHitBack : FoeBaseHeld
{
    public override string sourceStateType => HitBack;

    public override CheckNextStateType checkNextStateType => CheckNextStateType.True;

    protected override float WholeTime => enemy.negativeConfig?.effectTime ?? 0;

    protected override float PlayFirst() => enemy.playHitbackAnime();
}
