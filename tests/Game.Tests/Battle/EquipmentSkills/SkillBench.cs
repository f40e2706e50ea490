using System.Globalization;
using System.Runtime.CompilerServices;

namespace Game.Tests.Battle;

/// <summary>
/// Tests a row of the content in a real battle: the same fight with it, without it, and after its item was taken off.
/// </summary>
public abstract class SkillBench : GameTest
{
    private bool entered;

    protected static Hero Hero => Fight.hero;

    /// <summary>Checks that the row changes the result, and that nothing of it is left after its item was taken off.</summary>
    /// <param name="tag">"EquipmentSkill", "EquipmentAbility" or "EquipmentCap", and the row's id.</param>
    /// <param name="provoke">Triggers the effect, if fighting alone doesn't.</param>
    /// <param name="measure">The result, read after the fight; by default the damage that the hero dealt.</param>
    /// <param name="effect">What was measured, for the kept text.</param>
    /// <param name="waits">Whether the kept text also tells what is still there long after the last blow.</param>
    protected void Prove(
        int item, string tag, Action? provoke = null, float seconds = 5, Func<double>? measure = null,
        [CallerArgumentExpression(nameof(measure))] string effect = "", bool waits = false)
    {
        Begin(item);
        Assert.True(Runs(tag), $"Item {item} does not start {tag}.");
        var says = Changes.Plain(Description(tag));
        Hero.removeSkillByTag(tag);
        var without = Measure(provoke, seconds, measure);
        TakeOff(item);
        var bare = Traces();

        Begin(item);
        var before = Traces();
        var with = Measure(provoke, seconds, measure);
        Assert.NotEqual(without, with);
        var lasting = waits ? LastingSince(before) : "";
        TakeOff(item);
        Assert.False(Runs(tag), $"{tag} outlasts its item.");
        Assert.Equal(bare, Traces());

        var more = without == 0
            ? Changes.Between([], [("it", with)])
            : string.Create(CultureInfo.InvariantCulture, $"{with / without:0.00} times as much");
        var ledger = new Ledger($"Game.Tests/Battle/EquipmentSkills/Proved/{GetType().Name}.txt");
        ledger.Note($"{tag} {effect.Replace("() => ", "")}".TrimEnd(), lasting.Length > 0 ? [says, more, lasting] : [says, more]);
        ledger.Compare(isAll: false);
    }

    /// <summary>
    /// Checks that the book's skill changes the result, and that nothing is left after the player gave the book back.
    /// </summary>
    /// <param name="item">The item that the hero wears meanwhile.</param>
    protected void ProveBook(int id, int item, Action? provoke = null, float seconds = 5, Func<double>? measure = null)
    {
        Learn().removeSkill();
        var without = Measure(provoke, seconds, measure);
        var bare = GiveBack();

        Learn();
        Assert.NotEqual(without, Measure(provoke, seconds, measure));
        Assert.Equal(bare, GiveBack());

        BookIns Learn()
        {
            Begin(item);
            Hub.unlockBook(id);
            Hub.gainBook(Hub.bookDataRoot.getData(id)!);
            Assert.True(Runs($"BookSkill{id}"), $"Book {id} starts no skill.");
            return Hero.ins.getBookIns(id)!;
        }

        List<(string, double)> GiveBack()
        {
            Hub.ungainBook(Hub.bookDataRoot.getData(id)!);
            TakeOff(item);
            Assert.False(Runs($"BookSkill{id}"), $"The skill outlasts book {id}.");
            return Traces();
        }
    }

    /// <summary>Starts a fresh game in which the hero wears the item and a wave has just begun.</summary>
    /// <remarks>The mid player's stage keeps its plain foes, so that these fights measure the hero alone.</remarks>
    protected void Begin(int item)
    {
        if (entered)
            Restart();
        entered = true;
        RandomSync._randomSharedInstance = new Random(7); // caps draw their rates, so each fight needs the same draws
        EnterAs(SamplePlayer.Mid);
        // The books that he has found fire shots, which would kill the foes of the test.
        Hub.bookDataRoot.dataList.FindAll(static book => book.config.unlock.type != BookUnlockType.Inited)
            .ForEach(book => Hub.ungainBook(book));
        Wear(item);
        PlayUntil(() => Fight.battleStatus == BattleStatus.WaveStay && Hero.findNearestTarget() is { } foe
            && Vector2.Distance(foe.footCenter, Hero.footCenter) < 3);
    }

    protected double Measure(Action? provoke, float seconds, Func<double>? measure = null)
    {
        var dealt = 0.0;
        using var scope = new Scope();
        scope.Listen(Hero, it => it.hurtUnitEvent += hit => dealt += Math.Abs(hit.realChange));
        provoke?.Invoke();
        Play(seconds);
        return measure?.Invoke() ?? dealt;
    }

    /// <summary>Fires the weapon skill of a slot without waiting for its charge.</summary>
    protected static void Fire(int slot) => Hero.eSkillByOthersTriggerAction?.Invoke(new() { order = slot, rate = 1 });

    protected static bool Runs(string tag) => Hero.skillManager.getAllSkills(all: true).Any(skill => skill.tag == tag && !skill.stopped);

    protected static void Wear(int item)
    {
        var piece = Hub.addEquipmentInstance(item, "test")!;
        Hub.setSuitSlot(Hub.heroData.suitData!, piece.config.type, piece);
    }

    /// <summary>What the player reads about the row.</summary>
    private static string Description(string tag) => Hero.skillManager.getAllSkills(all: true).First(skill => skill.tag == tag) switch
    {
        EquipmentAbility skill => skill.ability.desc,
        EquipmentAtk skill => skill.atk.desc,
        EquipmentCap skill => skill.cap.desc,
        WeaponSlotSkill skill => skill.skillIns.instance.desc,
        _ => "",
    };

    private void TakeOff(int item)
    {
        Hub.setSuitSlot(Hub.heroData.suitData!, Hub.equipmentDataRoot.getData(item)!.config.type, null);
        Play(3);
    }

    /// <summary>Waits for all that ends by itself.</summary>
    /// <returns>What has not ended; empty if all is as before.</returns>
    protected static string LastingSince(List<(string, double)> before)
    {
        Fight.autoAttacking = false;
        Play(15, framesPerSecond: 10);
        return Changes.Between(before, Traces()) is { Length: > 0 } lasting ? $"  15 s later: {lasting}" : "";
    }

    /// <summary>The hero's properties, in which a removed row could leave traces.</summary>
    protected static List<(string, double)> Traces() =>
    [
        .. typeof(BattleProperty).GetFields().Where(static field => field.IsLiteral).Select(static field => field.GetRawConstantValue())
            .OfType<string>().Select(static name => (name, Math.Round(Hero.getProperty(name), 4))),
    ];
}
