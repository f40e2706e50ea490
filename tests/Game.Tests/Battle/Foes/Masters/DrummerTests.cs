/*
 * Counts the hits of a foe's rings on a hero placed at chosen distances to his left. Drum starts
 * the named attack, and the constructor's handler notes the size of each hit.
 */
namespace Game.Tests.Battle;

/// <summary>The drummer's rings.</summary>
public sealed class DrummerTests : BoutTest
{
    private readonly List<double> hits = [];

    /// <summary>
    /// Damage is a negative change, so the sign is turned.
    /// </summary>
    public DrummerTests() => Hero.hurtEvent += hit => hits.Add(-hit.change);

    /// <summary>His first ring is full and 6 wide; the second is 13 wide around a hole of 6.</summary>
    [Theory]
    [InlineData(2.5f, 2.5f, 3)]
    [InlineData(5, 2.5f, 0)]
    [InlineData(2.5f, 5, 6)]
    [InlineData(8, 8, 0)]
    public void A_ring_hurts_with_each_volley_and_spares_its_hole(float first, float second, int expected)
    {
        // Each ring strikes three times. The first reaches 3 from the centre, the second from 3 to
        // 6.5: standing at 2.5 and then at 5 gives 3 + 3 = 6 hits, staying at 2.5 gives 3.
        var foe = Drum(2850, "attack2");
        Hero.footCenter = foe.footCenter - new Vector2(first, 0);
        // The first ring has to be over before the hero moves.
        StepUntil(() => false, 2);
        Hero.footCenter = foe.footCenter - new Vector2(second, 0);
        Assert.True(StepUntil(() => foe.currentState is not Foe28Attack2, 5));

        Assert.Equal(expected, hits.Count);
    }

    [Fact]
    public void A_percent_ring_takes_a_share_of_full_health()
    {
        var foe = Drum(2890, "attack5");
        Hero.footCenter = foe.footCenter - new Vector2(5, 0);
        Assert.True(StepUntil(() => hits.Count > 0, 3));

        Assert.Equal(0.04, hits[0] / Hero.healthIns.maxHealth, 3);
    }

    private Foe Drum(int kind, string attack)
    {
        var foe = Meet(kind);
        Assert.True(foe.enterAttackState(FoeAttackType.Normal, attack));
        Step();
        return foe;
    }
}
