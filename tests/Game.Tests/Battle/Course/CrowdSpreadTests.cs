namespace Game.Tests.Battle;

/// <summary>Where the figures of foes are drawn who crowd around the hero.</summary>
public sealed class CrowdSpreadTests : BoutTest
{
    [Fact]
    public void Foes_on_one_spot_are_drawn_beside_each_other_and_stay_where_they_are()
    {
        Foe[] crowd = [Raider(cooldown: 100), Enter(2, -3), Enter(2, -3)];
        PlayUntil(() => crowd.All(static foe => Doing(foe) == Game.Battle.State.Move));
        var spot = Hero.footCenter - new Vector2(1.4f, 0);
        foreach (var foe in crowd)
        {
            foe.stateMachine.paused = true;
            foe.foeMoveType = FoeMoveType.Normal; // as in an attack, when nobody makes room
            foe.removeLinearVelocity();
            foe.footCenter = spot;
        }

        Play(1);
        foreach (var foe in crowd)
        {
            Assert.Equal(spot, foe.footCenter);
            Assert.True(foe.SeenAt.X <= spot.X);
            Assert.All(crowd, other => Assert.True(other == foe || Vector2.Distance(other.SeenAt, foe.SeenAt) > 1));
        }
    }

    [Fact]
    public void Foes_out_of_the_heros_reach_are_only_drawn_beside_each_other()
    {
        Foe[] pair = [Raider(cooldown: 100), Enter(2, -3)];
        PlayUntil(() => pair.All(static foe => Doing(foe) == Game.Battle.State.Move));
        var spot = Hero.footCenter - new Vector2(7, 0);
        foreach (var foe in pair)
        {
            foe.stateMachine.paused = true;
            foe.foeMoveType = FoeMoveType.Normal;
            foe.removeLinearVelocity();
            foe.footCenter = spot;
            foe.StepAside = foe.DrawnAside = Vector2.Zero;
        }

        Play(0.05);
        Assert.Single(pair, static foe => foe.sa!.state.Haze == 0); // the one in front
        Play(0.95);
        Assert.All(pair, foe => Assert.Equal((spot, Vector2.Zero), (foe.footCenter, foe.StepAside)));
        Assert.True(Vector2.Distance(pair[0].SeenAt, pair[1].SeenAt) > 1);
    }

    [Fact]
    public void A_blow_reaches_as_far_as_without_the_step_aside()
    {
        Foe[] pair = [Raider(cooldown: 100), Enter(2, -3)];
        PlayUntil(() => pair.All(static foe => Doing(foe) == Game.Battle.State.Move));
        foreach (var foe in pair)
        {
            foe.stateMachine.paused = true;
            foe.removeLinearVelocity();
            foe.footCenter = Hero.footCenter - new Vector2(foe == pair[0] ? 7 : 12, 0);
            foe.playAnime("atk1", false);
        }

        pair[0].StepAside = new Vector2(1.3f, 0.9f);
        Play(0.12);
        Assert.True(pair[0].StepAside.X > 0.8f);
        Vector2 Reach(Foe foe) => foe.skeletonBody.getCenter() - foe.footCenter;
        Assert.NotEqual(pair[1].bodyCenter - pair[1].footCenter, Reach(pair[1]));
        Assert.True(Vector2.Distance(Reach(pair[0]), Reach(pair[1])) < 0.05f, $"{Reach(pair[0])} {Reach(pair[1])}");
    }
}
