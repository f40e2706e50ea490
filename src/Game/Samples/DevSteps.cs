using System.Globalization;
using System.Reflection;
using EducationUI;

namespace Game.Samples;

/// <summary>Shortcuts through the game for scripts, previews and tests. All but <see cref="Skip"/> need the main screen.</summary>
public static class DevSteps
{
    public const string Forms = "skip 90s|30m|9h|1d, give REWARD COUNT, open WINDOW [ARGUMENT...], stage NUMBER, foe ID [ATTACK], "
        + "wear ITEM, skill SLOT, book ID, endure, roam, hurry, halt";

    private static EducationNode Main => EducationNode.Instance ?? throw new InvalidOperationException("the main screen is not there");

    /// <summary>The action for a line of a script; null if it is none of these steps.</summary>
    public static Action? Read(string line) => line.Split(' ', StringSplitOptions.RemoveEmptyEntries) switch
    {
        ["skip", var text] when Duration(text) is { } time => () => Skip(time),
        ["give", var reward, var text] when Number(text) is > 0 and var count => () => Give(reward, count),
        ["open", var window, .. var words] when WindowType(window) != null => () => Open(window, words),
        ["stage", var text] when int.TryParse(text, CultureInfo.InvariantCulture, out var stage) && stage > 0 => () => GoToStage(stage),
        ["foe", var text, .. { Length: < 2 } attack] when int.TryParse(text, CultureInfo.InvariantCulture, out var kind) =>
            () => MeetFoe(kind, attack.FirstOrDefault()),
        ["wear", var text] when int.TryParse(text, CultureInfo.InvariantCulture, out var item) => () => Wear(item),
        ["skill", var text] when int.TryParse(text, CultureInfo.InvariantCulture, out var slot) => () => ChargeSkill(slot),
        ["book", var text] when int.TryParse(text, CultureInfo.InvariantCulture, out var book) => () => LendBook(book),
        ["endure"] => Endure,
        ["roam"] => static () => AutoPlayer.Begin(),
        ["hurry"] => static () => RewardWatch.LeavesEarly = true,
        ["halt"] => static () => SceneObject.FindFirst<AutoPlayer>()?.Owner.Destroy(),
        _ => null,
    };

    /// <summary>Moves the date of game and server while the game stays open; a negative time sets it back.</summary>
    public static void Skip(TimeSpan time) => Time.MoveClock(time);

    /// <param name="reward">As in the configuration: "gem", "equipment2600".</param>
    public static void Give(string reward, double count)
    {
        var (type, id) = RewardKey.Read(reward);
        if (type == SimpleRewardType.None)
            throw new ArgumentException($"'{reward}' is no reward");

        var list = new SimpleRewardListConfig();
        list.add(new SimpleRewardConfig(type, id, count));
        var given = Main.mainData.instantiateReward(list);
        Main.mainData.claimReward(given, SampleShare.Channel);
        Main.mainData.Redeem(given);
    }

    /// <summary>Starts this stage. The one-time rewards of the stages before it count as claimed.</summary>
    /// <param name="stage">As shown to the player, counted from 1.</param>
    public static void GoToStage(int stage)
    {
        StageRewardSample.MarkClaimed(stage - 1, Main.mainData);
        Main.battleObject.changeStageByOffline(stage - 1);
    }

    /// <summary>Replaces the foes on the field by a single one. Both he and the hero are made so tough that their fight can be watched.</summary>
    /// <param name="attack">An attack to begin with, as soon as the foe has arrived.</param>
    public static Foe MeetFoe(int kind, string? attack = null)
    {
        const int blows = 300;
        var config = Main.mainData.foeConfigRoot?.getConfig(kind) ?? throw new ArgumentException($"there is no foe {kind}");
        var hero = Main.battleObject.hero;
        foreach (var other in Main.unitMgr.activeEnemies().ToArray())
            other.deleteDirty();

        var place = Main.battleObject.edge.getMovePosition(hero.footCenter + new Vector2(5, 0));
        var foe = (Foe)Main.unitMgr.createFoe(new FoeIns { foeConfig = config, preparePos = place });
        Main.battleObject.stageObj.addFoe(foe); // the view makes room for him, as for the stage's own
        Toughen(foe, hero);
        Toughen(hero, foe);
        if (attack != null)
            foe.stateMachine.changeStateEvent += OpenWithAttack;
        return foe;

        static void Toughen(HealthUnit unit, HealthUnit against)
        {
            unit.healthIns.changeMaxHealth(Math.Max(unit.healthIns.maxHealth, against.healthIns.attack * blows));
            unit.healthIns.recover();
        }

        void OpenWithAttack(Battle.State? state)
        {
            if (state?.sourceStateType == Battle.State.Move && foe.enterAttackState(FoeAttackType.Normal, attack))
                foe.stateMachine.changeStateEvent -= OpenWithAttack;
        }
    }

    /// <summary>The hero gets this piece of equipment and puts it on.</summary>
    public static void Wear(int item)
    {
        var hub = Main.mainData;
        var piece = hub.addEquipmentInstance(item, SampleShare.Channel) ?? throw new ArgumentException($"there is no equipment {item}");
        hub.setSuitSlot(hub.heroData, hub.heroData.suitData!, piece.config.type, piece);
    }

    /// <summary>Charges a skill of the worn weapon; the hero's next strike fires it.</summary>
    /// <param name="slot">1 to 3, as on the weapon.</param>
    public static void ChargeSkill(int slot)
    {
        var skills = Main.battleObject.hero.skillManager.getAllSkills(all: true).OfType<EquipmentSkill>();
        if (skills.FirstOrDefault(skill => skill.skillOrder == slot && skill.removeStatus == EquipmentSkillRemoveStatus.None) is { } charged)
            charged.status = EquipmentSkillStatus.Stay;
    }

    /// <summary>Lends the hero a book, in place of the one that he was lent before.</summary>
    public static void LendBook(int id)
    {
        Main.battleObject.hero.clearTech();
        Main.battleObject.hero.addTech(Main.mainData.getTechData(id) ?? throw new ArgumentException($"there is no book {id} to lend"));
    }

    /// <summary>From now on neither the hero nor a foe falls.</summary>
    public static void Endure() => Main.Scope.EveryFrame(static _ =>
    {
        var hero = Main.battleObject.hero;
        hero.healthIns.recover();
        foreach (var foe in hero.unitMgr.activeEnemies().OfType<Foe>())
        {
            foe.healthIns.healthObj.maxObj.setRate(nameof(Endure), 1000);
            foe.healthIns.recover();
        }
    });

    /// <summary>Opens a window by the name of its class.</summary>
    /// <param name="words">Values for the numbers, texts, flags and enums of its constructor. Callbacks do nothing.</param>
    public static Window Open(string name, params string[] words)
    {
        var type = WindowType(name) ?? throw new ArgumentException($"there is no window '{name}'");
        foreach (var constructor in type.GetConstructors().OrderBy(static each => each.GetParameters().Length))
        {
            if (Arguments(constructor, new Queue<string>(words)) is not { } arguments)
                continue;

            var window = (Window)constructor.Invoke(BindingFlags.DoNotWrapExceptions, null, arguments, null);
            PopupManager.Instance.ShowWindow(window);
            return window;
        }

        throw new ArgumentException($"{name} can't be made from '{string.Join(' ', words)}': tap to it, or show it in a preview");
    }

    private static Type? WindowType(string name) => typeof(DevSteps).Assembly.GetExportedTypes()
        .FirstOrDefault(type => type.Name == name && !type.IsAbstract && type.IsSubclassOf(typeof(Window)));

    /// <summary>Null unless every parameter gets a value and every word is used.</summary>
    private static object?[]? Arguments(ConstructorInfo constructor, Queue<string> words)
    {
        var arguments = new List<object?>();
        foreach (var parameter in constructor.GetParameters())
        {
            if (words.TryPeek(out var word) && Value(word, parameter.ParameterType) is { } value)
            {
                arguments.Add(value);
                words.Dequeue();
            }
            else if (parameter.HasDefaultValue)
            {
                arguments.Add(parameter.DefaultValue);
            }
            else if (parameter.ParameterType == typeof(Action))
            {
                arguments.Add(static () => { });
            }
            else
            {
                return null;
            }
        }

        return words.Count == 0 ? [.. arguments] : null;
    }

    private static object? Value(string word, Type type) => Type.GetTypeCode(type) switch
    {
        _ when type.IsEnum => Enum.TryParse(type, word, ignoreCase: true, out var member) ? member : null,
        TypeCode.String => word,
        TypeCode.Boolean => bool.TryParse(word, out var flag) ? flag : null,
        TypeCode.Int32 => int.TryParse(word, CultureInfo.InvariantCulture, out var whole) ? whole : null,
        TypeCode.Double => Number(word),
        _ => null,
    };

    private static double? Number(string text) =>
        double.TryParse(text, CultureInfo.InvariantCulture, out var number) && double.IsFinite(number) ? number : null;

    private static TimeSpan? Duration(string text) => (Number(text[..^1]), text[^1]) switch
    {
        ({ } count, 's') => TimeSpan.FromSeconds(count),
        ({ } count, 'm') => TimeSpan.FromMinutes(count),
        ({ } count, 'h') => TimeSpan.FromHours(count),
        ({ } count, 'd') => TimeSpan.FromDays(count),
        _ => null,
    };
}
