/*
 * Adds auras by kind to an AuraTurns, feeds it frames by hand and reads from each aura's opacity
 * which one is shown.
 */
namespace Game.Tests.Battle;

/// <summary>Which of the hero's auras is visible.</summary>
public sealed class AuraTurnsTests : GameTest
{
    private readonly AuraTurns turns = new();

    public AuraTurnsTests() => MakeNodeScene();

    [Fact]
    public void One_aura_is_shown_at_a_time_and_each_kind_has_its_turn()
    {
        var (might, moreMight, keen) = (Add("might"), Add("might"), Add("keen"));
        Pass(1);
        Assert.Equal([1, 0, 0], Seen(might, moreMight, keen));
        // By 2.5 seconds the turn has passed to the other kind. The second "might" is skipped, as
        // it shares its kind with the first.
        Pass(1.5f);
        Assert.Equal([0, 0, 1], Seen(might, moreMight, keen));
        turns.Remove(keen);
        Pass(1);
        Assert.Equal([1, 0], Seen(might, moreMight));
    }

    private static float[] Seen(params SkeletonAnimation[] auras) => [.. auras.Select(aura => aura.state.Opacity)];

    private SkeletonAnimation Add(string kind)
    {
        var aura = CCNode.node<SkeletonAnimation>(kind);
        turns.Add(aura, kind);
        return aura;
    }

    private void Pass(float seconds)
    {
        // Steps in sixtieths of a second: 1.5 seconds make 90 updates.
        for (var frame = 0; frame < seconds * 60; frame++)
            turns.Update(1 / 60f);
    }
}
