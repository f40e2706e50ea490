/*
 * Checks Hero.Wearing, which foretells his values for other equipment, against the values he has
 * after the change is really made, and checks that the foretelling disturbs nothing. First and
 * Second are two loadouts of the same hero, and the constructor puts First on so that each test
 * starts from it. Values is handed over as a delegate and read for each outfit that is asked
 * about.
 */
namespace Game.Tests.Battle;

/// <summary>The hero tries equipment on before the player decides: it promises what he then has, and leaves no trace.</summary>
public sealed class TryingOnTests : GameTest
{
    private const int ArtOfStars = 424; // raises the attack by each good piece in any loadout

    public TryingOnTests()
    {
        EnterAs(SamplePlayer.Late);
        Hub.setSuit(Hub.heroData, First);
    }

    private static HeroSuitData First => Hub.heroData.suits[1];

    private static HeroSuitData Second => Hub.heroData.suits[2];

    private static Hero Hero => Fight.hero;

    [Fact]
    public void He_is_as_strong_as_promised()
    {
        // The art is gained before anything is compared. It counts pieces across loadouts, so
        // moving a piece from one to another has to be foretold with it in mind.
        var art = Hub.mindDataRoot.getData(ArtOfStars)!;
        Hub.unlockMindPoolData(art.pool);
        Hub.gainMind(art);
        Hero.ins.addMind(art, firstGain: false);

        Wear("the game's choice", Hub.getAutoEquipInstance(First));
        Wear("a weapon of another kind", new() { [EquipmentSlot.Weapon] = Hub.addEquipmentInstance(4400, "test") });
        Wear("the other loadout's coat", new() { [EquipmentSlot.Armor] = Second.getInstance(EquipmentSlot.Armor) });
        Wear("bare hands", new() { [EquipmentSlot.Weapon] = null });
        // Arguments are evaluated from left to right, so the promise is made while First is still
        // worn and the switch happens only afterwards.
        Assert.Equal(Hero.Wearing(Values, Second)[0], Change(() => Hub.setSuit(Hub.heroData, Second)));

        // Foretells two outfits, the present one and the one with the new pieces, then really puts
        // the pieces on. They stay on, so each call starts from the outfit of the one before. The
        // two promises must differ, or a piece without any effect would pass unnoticed.
        static void Wear(string what, Dictionary<int, EquipmentInstance?> pieces)
        {
            var promised = Hero.Wearing(Values, First, First.With(pieces));
            Assert.Equal((what, promised[0]), (what, Hero.AsFresh(Values)));
            Assert.NotEqual(promised[0], promised[1]);
            Assert.Equal((what, promised[1]), (what, Change(() => Hub.Wear(First, pieces))));
        }

        static (string, string) Change(Action change)
        {
            change();
            return Hero.AsFresh(Values);
        }
    }

    [Fact]
    public void Nobody_notices_that_he_tried()
    {
        // Emptying the other slots gives the automatic choice something to gain. The keys are
        // copied first, because the loop changes the loadout it reads.
        foreach (var slot in First.equipments.Keys.Where(static slot => slot != EquipmentSlot.Weapon).ToList())
            Hub.setSuitSlot(First, slot, null);
        Fight.autoAttacking = true;
        // Some charge has to be there already, or losing it while trying things on would go
        // unseen.
        PlayUntil(() => Charges() > 2);
        var before = Everything();
        var told = 0;
        // Attached only after the slots were emptied, so the count holds nothing but events raised
        // by the trying on.
        Hub.changeSuitAction += (_, _, _) => told++;
        Hub.equipEquipmentToSuitAction += (_, _) => told++;
        Hub.unequipEquipmentFromSuitAction += (_, _) => told++;
        Hero.changeSaEvent += () => told++;

        Assert.True(Main.GainsByAutoEquip(First));
        Assert.Equal(before, Everything());
        var books = Books();
        SuitGlance.Measure(Main, Second, Fight.createStageObject(Trial20DataHandler.Instance.dataRoot.dataList[0])); // a run without books
        Assert.Equal((true, 0), (books.SequenceEqual(Books()), told)); // a shield that one of them has raised still stands

        static List<BookSkill> Books() => [.. Hero.skillManager.getAllSkills(all: true).OfType<BookSkill>()];

        static int Charges() => Hero.equipmentInsList.SelectMany(static worn => worn.skills.Values).Sum(static skill => skill.currentTriggerNum);

        // Joins the saved data and the live values into one text, so a single comparison covers
        // them all. No frame is played between the two readings, hence any difference comes from
        // the trying on.
        static string Everything() => string.Join('\n',
            JsonParse.SerializeObject(Hub.heroDataRoot!.toCacheData()), JsonParse.SerializeObject(Hub.equipmentDataRoot.toCacheData()),
            Hero.ins.currentHealth, Charges(), Hero.toggleProgress, string.Join(' ', Hero.getPropertySnapShot()));
    }

    [Fact]
    public void Another_weapon_tried_on_leaves_the_skills_charged()
    {
        var skills = Hero.equipmentInsList.Find(static worn => worn.enabled && worn.config.isWeapon)!.skills.Values;
        Fight.autoAttacking = true;
        PlayUntil(() => Hero.eSkills.Count > 0);
        // ToList keeps the numbers of this moment, while the comparison below reads the same
        // skills again.
        var charges = skills.Select(static skill => skill.currentTriggerNum).ToList();
        Hero.Wearing(Values, Second);
        Assert.Equal(charges, skills.Select(static skill => skill.currentTriggerNum));

        var fired = 0;
        Hero.eSkillStartEvent += _ => fired++;
        Play(3);
        Assert.NotEqual(0, fired);
    }

    /// <summary>
    /// Rounded to three decimals as text, so tiny differences from a different order of adding do
    /// not count.
    /// </summary>
    private static (string Attack, string Health) Values() => ($"{Hero.ins.attack:0.000}", $"{Hero.ins.maxHealth:0.000}");
}
