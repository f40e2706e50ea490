using Game.Battle;
using Game.Events;
using Game.Meta;

namespace Bake.Checks;

/// <summary>Words that choose a kind or a way, in all modules. The game would take an unknown one for the usual one, without a sound.</summary>
internal sealed class WordRules : ContentRules
{
    /// <summary>The words for each key that means the same wherever it stands.</summary>
    private static readonly Dictionary<string, IEnumerable<string>> WordsOf = new()
    {
        ["cal"] = Cal.Cals.Keys,
        ["reset"] = EventResetType.table.Keys,
        ["warningSpriteType"] = UnitWarningSpriteType.Types.Keys,
        ["avatarHeathType"] = FoeAvatarHealthType.Types.Keys,
        ["triggerType"] = StageRewardTriggerType.Types.Keys,
    };

    protected override void Check()
    {
        foreach (var (key, at) in Tables.Everything)
        {
            if (WordsOf.TryGetValue(key, out var words))
                OneOf(words, at);
        }

        // A move has range types of its own.
        foreach (var (role, at) in Tables.Rows("foe.config").SelectMany(foe => WrittenTables.Entries(foe.At)))
        {
            if (!role.EndsWith("move") && at["rangeType"] is { } rangeType)
                OneOf(FoeRangeType.Types.Keys, rangeType);
        }

        foreach (var condition in Tables.At("unlockSystem.config.*.type"))
            OneOf(UnlockSystemType.Types.Keys, condition);
        foreach (var body in Tables.At("foeProperty.config.*.type"))
            OneOf(FoeType.Types.Keys, body);
        var stages = Tables.Modules.Where(module => module.StartsWith("trial")).Append("chapter");
        foreach (var turn in stages.SelectMany(module => Tables.At($"{module}.timeline.*.type").Concat(Tables.At($"{module}.group.*.type"))))
            OneOf(ChapterFoeBornType.Types.Keys, turn);
    }
}
