/*
 * Replaces two phases of HeroChangeBg, so that the hero glides to the centre of the move area
 * while away and lands at a faster pace. The base Init must run first, because a later Phase call
 * for the same number overwrites the earlier one.
 */
namespace Game.Battle;

/// <summary>Like <see cref="HeroChangeBg"/>, but the hero lands in the middle of the field, and sooner.</summary>
public sealed class HeroChangeBg2 : HeroChangeBg
{
    private const int Arrived = 6;
    private const float WayTime = 2 / 3f;
    private const float LandingSpeed = 1.5f;

    private System.Numerics.Vector2 from;

    public override string stateType => nameof(HeroChangeBg2);

    /// <summary>
    /// The place may arrive before the 2/3 s glide is over; he then lands from where he is.
    /// </summary>
    protected override bool MayLand => baseStatus is Away or Arrived;

    public override void Init(StateMachine machine)
    {
        base.Init(machine);
        Phase(
            Away,
            () =>
            {
                // A fixed start keeps the glide even; the target is read anew at each step.
                from = hero.footCenter;
                Clock.Length = WayTime;
            },
            next: Arrived,
            during: way => MoveTo(System.Numerics.Vector2.Lerp(from, battleObject.edge.moveRect.Center, way)));
        Phase(
            Land,
            () =>
            {
                Figure?.timeScale = LandingSpeed;
                Clock.Length = Play("jump2") / LandingSpeed;
            },
            next: Done);
    }
}
