/*
 * Runs one bout for each kind in Bouts.CommonKinds but the box. Event handlers gather the keys of
 * the attacks it begins and of those that hurt or stun, and every key begun must be among the
 * landed ones. Its story then goes to the ledger.
 */
namespace Game.Tests.Battle;

/// <summary>Fights each common foe, chief and guest of an event for half a minute. Masters and cousins have their own tests.</summary>
public sealed class CommonFoeTests : BoutTest
{
    private const int TreasureBox = 800;

    public static TheoryData<int> Kinds() => [.. Bouts.CommonKinds.Except([TreasureBox])];

    [Theory]
    [MemberData(nameof(Kinds))]
    public void Each_of_its_attacks_hits_a_hero_who_stands_still(int kind)
    {
        var foe = Enter(kind, -6);
        var story = Follow(foe);
        HashSet<string> tried = [], landed = [];
        foe.stateMachine.changeStateEvent += state =>
        {
            // Summoning attacks need not hit anybody, so they stay out of the set that must be
            // covered.
            if (state is FoeBaseAttack and not FoeSummonAttack)
                tried.Add(foe.ins.atkSkillObj.nextKey);
        };
        Hero.hurtEvent += _ => landed.Add(foe.ins.atkSkillObj.nextKey);
        Fight.unitBeginStunEvent += _ => landed.Add(foe.ins.atkSkillObj.nextKey);
        // The condition is never true, so the limit of 30 alone ends the run.
        StepUntil(() => false, 30);
        Assert.True(tried.Count > 0 && tried.IsSubsetOf(landed), $"{kind} tried {string.Join(", ", tried)}, and only {string.Join(", ", landed)} hit");

        BringDown(foe, kind);
        var ledger = new Ledger("Game.Tests/Battle/Foes/kinds.txt");
        ledger.Note($"{kind}", [.. story.Lines(), Looks(kind)]);
        ledger.Compare(isAll: false);
    }
}
