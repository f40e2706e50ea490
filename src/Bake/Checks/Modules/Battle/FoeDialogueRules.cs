using Game.Battle;

namespace Bake.Checks;

/// <summary>Foes speak only on occasions that the game has for them, and in words that fit into the bubble.</summary>
internal sealed class FoeDialogueRules : ContentRules
{
    /// <summary>Characters of a line that is still read in the two seconds for which it stays.</summary>
    private const int LongestLine = 16;

    private static readonly string[] Occasions = [FoeDialogueKey.Prepare, FoeDialogueKey.Dead, FoeDialogueKey.HeroDead];
    private static readonly string[] HidersOccasions = [FoeDialogueKey.Show, FoeDialogueKey.AfterShow];

    protected override void Check()
    {
        Link("foeDialogue.config.?", "foe.config");
        foreach (var (foe, dialogues) in Tables.Rows("foeDialogue.config"))
        {
            var own = OccasionsOf(foe);
            foreach (var (occasion, at) in WrittenTables.Entries(dialogues).Where(entry => !own.Contains(entry.Name)))
                Refuse(at, $"nothing asks foe {foe} for \"{occasion}\", only for {string.Join(", ", own)}");
        }

        foreach (var speaker in Tables.At("foeDialogue.config.*.*.list.*.*.speaker"))
            OneOf([FoeDialogueSpeaker.Background, FoeDialogueSpeaker.Boss, FoeDialogueSpeaker.Hero], speaker);
        foreach (var line in Tables.At("foeDialogue.config.*.*.list.*.*.desc.*").Where(line => line.AsText().Length > LongestLine))
            Refuse(line, $"a line has at most {LongestLine} characters");
    }

    private List<string> OccasionsOf(string foe)
    {
        // A foe with several stages has entries of its own for the later ones, such as "stage2move".
        var stages = Enumerable.Range(2, 8).Select(FoeDialogueKey.Stage)
            .Where(stage => Tables.Rows($"foe.config.{foe}").Any(entry => entry.Name.StartsWith(stage)));
        var hides = Tables.At($"foe.config.{foe}.basic.property")
            .SelectMany(body => Tables.At($"foeProperty.config.{body.AsDouble()}.category"))
            .SelectMany(category => Tables.At($"foeCategory.config.{category.AsDouble()}.state.move"))
            .Any(move => move.AsText() == nameof(FoeHiddenMove));
        return [.. Occasions, .. stages, .. hides ? HidersOccasions : []];
    }
}
