/*
 * Lets the hero fight each listed kind automatically, and collects those who outlast the limit, so
 * that one run reports all of them. Each round enters the stage anew, gives the hero vast health
 * and plays until no foe of the same family is left.
 */
namespace Game.Tests.Battle;

/// <summary>Masters who vanish, split or keep the ground marked must not stop a hero who fights automatically.</summary>
public sealed class ElusiveMasterTests : BattleTest
{
    private const double LongestFight = 120;
    /// <summary>
    /// A boss gets 60 times the hero's attack as health, another foe 60 / 6 = 10 times.
    /// </summary>
    private const double BlowsToFell = 60;

    private static readonly int[] Kinds = [550, 551, 1010, 1700, 1701, 1702, 1950, 1951, 1952, 10150, 10350, 10410, 10450];

    public ElusiveMasterTests() => EnterAs(SamplePlayer.New);

    [Fact]
    public void Each_is_beaten_and_takes_his_copies_along()
    {
        var slow = new List<string>();
        foreach (var kind in Kinds)
        {
            DevSteps.GoToStage(4);
            PlayUntil(() => Main.curStage == 3 && Fight.canAttack && Foes.Count > 0);
            Hero.healthIns.changeMaxHealth(1e9);
            Hero.healthIns.recover();
            var foe = Enter(kind, 4);
            foe.healthIns.changeMaxHealth(Hero.healthIns.attack * (foe.foeConfig.isBoss ? BlowsToFell : BlowsToFell / 6));
            foe.healthIns.recover();
            var seconds = 0.0;
            // Without the last two digits, 1950 and 1951 both give 19, so copies of the same
            // family must fall too.
            for (; seconds < LongestFight && Foes.Exists(each => each.active && each.foeConfig.id / 100 == kind / 100); seconds += 0.25)
            {
                // Switches automatic fighting on as soon as he may attack, and never off.
                Fight.autoAttacking |= Fight.canAttack;
                Play(0.25, framesPerSecond: 28);
            }

            if (seconds >= LongestFight)
                slow.Add($"{kind} keeps {foe.healthIns.currentHealth / foe.healthIns.maxHealth:P0} of his health");
        }

        Assert.Empty(slow);
    }
}
