namespace Game.Battle;

/// <summary>How strong the foes of a stage are. All numbers of stages here count from 1.</summary>
public partial class ChapterConfig
{
    /// <summary>
    /// Stages form blocks of this length. Foes get stronger within a block, and are strongest in its last stage.
    /// </summary>
    private const int Block = 10;

    private const int ShapedFrom = 31;

    /// <summary>The factor by which foes get stronger with each block after the last entry.</summary>
    private const float Growth = 1.03f;

    private const int MostGrowths = 1440;

    /// <summary>Divisors for foes' health in late stages, where many foes at once would last too long.</summary>
    private static readonly (int From, int To, double Divisor)[] LateStages = [(1910, 2000, 5), (2001, 2500, 6), (2501, int.MaxValue, 7)];

    /// <summary>In ascending order, like the next two lists.</summary>
    [Read] public List<ChapterDifficultyConfig> difficulty { get; protected set; } = [];

    [Read] public List<ChapterWeaponRequireConfig> weaponRequire { get; private set; } = [];

    [Read] public List<ChapterWeaponRequireConfig> minionRequire { get; private set; } = [];

    public ChapterWeaponRequireConfig? getWeaponRequireConfig(int wave) => LastOf(weaponRequire, wave, static entry => entry.startWave);

    public ChapterWeaponRequireConfig? getMinionRequireConfig(int wave) => LastOf(minionRequire, wave, static entry => entry.startWave);

    /// <summary>The difficulty of a stage of the main line.</summary>
    public ChapterDifficultyConfig getMainDifficultyConfig(int wave)
    {
        var entry = DifficultyAt(wave);
        if (IsLast(entry))
            return Grown(entry, wave);

        var result = CopyOf(entry);
        var place = wave % Block;
        if (place == 0)
        {
            Require(result, getWeaponRequireConfig(wave));
        }
        else if (wave >= ShapedFrom)
        {
            var share = place <= 3 ? 0.2f : place <= 6 ? 0.3f : 0.4f;
            result.healthRate = share * entry.healthRate;
            result.health = share * entry.health;
        }

        if (getMinionRequireConfig(wave) is { } minions)
        {
            var blocks = BlocksSince(minions.startWave, wave);
            result.MultiplyHealth(MathF.Pow((float)minions.healthRate, blocks));
            result.MultiplyAttack(MathF.Pow((float)minions.attackRate, blocks));
        }

        foreach (var (from, to, divisor) in LateStages)
        {
            if (place != 0 && wave >= from && wave <= to)
                result.healthRate /= divisor;
        }

        return result;
    }

    /// <summary>The difficulty of a level of a trial.</summary>
    public ChapterDifficultyConfig getDifficultyConfig(int wave)
    {
        var entry = DifficultyAt(wave);
        if (IsLast(entry))
            return Grown(entry, wave);

        var result = CopyOf(entry);
        Require(result, getWeaponRequireConfig(wave));
        return result;
    }

    private static T? LastOf<T>(List<T> ascending, int wave, Func<T, int> startWave) where T : class
    {
        T? found = null;
        foreach (var entry in ascending)
        {
            if (startWave(entry) > wave)
                break;

            found = entry;
        }

        return found;
    }

    private static int BlocksSince(int start, int wave) => (int)MathF.Ceiling((wave - start) / (float)Block);

    private static ChapterDifficultyConfig CopyOf(ChapterDifficultyConfig entry) => new()
    {
        startWave = entry.startWave,
        health = entry.health,
        attack = entry.attack,
        healthRate = entry.healthRate,
        attackRate = entry.attackRate,
        clearRate = entry.clearRate,
    };

    private static ChapterDifficultyConfig Grown(ChapterDifficultyConfig entry, int wave)
    {
        double growth = MathF.Pow(Growth, Math.Min(MostGrowths, BlocksSince(entry.startWave, wave)));
        var result = CopyOf(entry);
        result.MultiplyHealth(growth);
        result.MultiplyAttack(growth);
        result.clearRate = 1;
        return result;
    }

    private static void Require(ChapterDifficultyConfig result, ChapterWeaponRequireConfig? weapons)
    {
        if (weapons == null)
            return;

        result.MultiplyHealth(weapons.healthRate);
        result.MultiplyAttack(weapons.attackRate);
        result.clearRate *= weapons.clearRate;
    }

    /// <summary>The entry that counts for a stage. Without any entry, foes have their own values.</summary>
    private ChapterDifficultyConfig DifficultyAt(int wave) =>
        LastOf(difficulty, wave, static entry => entry.startWave) ?? new ChapterDifficultyConfig { startWave = wave };

    private bool IsLast(ChapterDifficultyConfig entry) => difficulty.Count > 0 && entry.startWave == difficulty[^1].startWave;
}
