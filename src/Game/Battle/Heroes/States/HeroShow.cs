/*
 * Plays one of three entrance animations, picked at random, and returns to HeroHold when it ends
 * or when the player wants to charge.
 */
namespace Game.Battle;

/// <summary>The hero plays his skin's entrance animation.</summary>
public sealed class HeroShow : HeroBaseState
{
    private const int Shows = 3;

    private float left;

    public override string stateType => nameof(HeroShow);

    public override string nextStateType => HeroHold;

    public override bool IsValidNextState(State? next) => true;

    public override void DidEnter(State? previous)
    {
        statePrepare();
        // The index is raised by 1 because the animations are numbered from 1.
        left = hero.playAnime(Hero.Numbered("show", IntConvert.toCCRandomIndex(Shows) + 1), false);
    }

    public override void Update(float dt)
    {
        base.Update(dt);
        left -= dt;
        // The isStateOver test keeps stateOver from being called again while the change is still
        // pending.
        if (!isStateOver && (left <= 0 || WantsToCharge()))
            stateOver();
    }

    /// <summary>
    /// A missing chargeObject or effectObj fails the pattern and counts as no wish to charge.
    /// </summary>
    private bool WantsToCharge() => hero.chargeObject is { effectObj.result: true }
        && battleObject is { autoAttacking: false, battleStatus: BattleStatus.WaveStay };
}
