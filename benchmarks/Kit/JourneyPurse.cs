using EducationUI;
using Game.Meta;

namespace Benchmarks;

/// <summary>
/// What the player of a journey owns, a row for each quarter of an hour: his best stage, how often he began anew, his training and his strength,
/// what he wears, the highest level that he has reached in each trial, then each resource that he holds, as "held/ever got".
/// </summary>
internal sealed class JourneyPurse(string file) : IDisposable
{
    /// <summary>The properties that tell where the hero's attack comes from.</summary>
    private static readonly string[] Sources =
        ["trainingAttack", "equipmentAttack", "weaponExpAttack", "vanityAttack", "mindAttackRate", "bookAttackRate"];

    private readonly StreamWriter rows = new(file) { AutoFlush = true };

    public void Write(double hours)
    {
        if (EducationNode.Instance?.mainData is not { chapterData: { } chapter } hub)
            return;

        var hero = EducationNode.Instance.battleObject.hero;
        rows.Write(FormattableString.Invariant($"{hours:0.00}h stage {chapter.maxStage + 1} resets {hub.resetCount} "));
        rows.Write($"training {string.Join('+', hub.trainingDataRoot.dataList.Select(static training => training.level))} ");
        rows.Write(FormattableString.Invariant($"attack {hero.ins.attack:0} health {hero.ins.maxHealth:0} power {hero.getBasePower():0} "));
        foreach (var source in Sources)
            rows.Write(FormattableString.Invariant($"{source} {hero.getProperty(source):0.##} "));
        foreach (var suit in hub.heroData.suitList.OrderBy(suit => suit != hub.heroData.suitData))
        {
            var pieces = suit.equipments.Values.Select(static item => $"{item.config.id}:{item.level}");
            rows.Write($"{(suit == hub.heroData.suitData ? "wears" : "and has")} {string.Join(' ', pieces)} ");
        }

        var trials = hub.trialDataRoots.Where(static trial => trial.currentChapter > 1);
        rows.Write($"trials {string.Join(' ', trials.Select(static trial => $"{trial.trialKey}:{trial.currentChapter}"))} | ");
        rows.WriteLine(string.Join(' ', ResourceDataHandler.Instance.dataRoot.dataList.Where(static resource => resource.totalCount > 0)
            .Select(static resource => FormattableString.Invariant($"{resource.objectConfig?.Key} {resource.count:0}/{resource.totalCount:0}"))));
    }

    public void Dispose() => rows.Dispose();
}
