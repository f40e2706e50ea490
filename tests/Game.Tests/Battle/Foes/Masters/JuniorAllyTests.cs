/*
 * Calls a helper to the hero's place and notes his animation in each frame of an attack's Stay
 * until he is disabled. Distinct keeps first appearances in order, so the repeated frames shrink
 * to the sequence of his strikes.
 */
namespace Game.Tests.Battle;

public sealed class JuniorAllyTests : BattleTest
{
    public JuniorAllyTests() => EnterAs(SamplePlayer.New);

    [Fact]
    public void He_cuts_thrusts_shouts_and_goes()
    {
        DevSteps.GoToStage(4);
        PlayUntil(() => Main.curStage == 3 && Fight.canAttack && Foes.Count > 0);
        var ally = (Npc)Units.createNpc(
            new FoeIns { foeConfig = NpcDataHandler.Instance.configRoot.getConfig(212)!, preparePos = Hero.footCenter });
        var strikes = new List<string?>();
        PlayUntil(() =>
        {
            if (ally.currentState is Npc100Attack { status: FoeAttackStatus.Stay })
                strikes.Add(ally.sa!.state.Track(0)?.Animation);
            return !ally.enable;
        });
        Assert.Equal(["atk1", "atk2", "atk3"], strikes.Distinct());
    }
}
