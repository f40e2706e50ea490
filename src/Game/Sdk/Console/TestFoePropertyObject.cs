/*
 * Collects foes whose basic properties match those of the first one. TestWindow offers each foe to
 * check, which compares and, on a match, also adds it; log1 then prints the group as one entry.
 * Names don't take part in the comparison, so a group can hold foes with different names.
 */
namespace Game.Sdk;

/// <summary>A group of foes with equal basic properties.</summary>
public sealed class TestFoePropertyObject(FoeConfig first)
{
    /// <summary>
    /// The yardstick for the whole group. Later foes are compared with it and not with one another,
    /// so small differences in size can't add up.
    /// </summary>
    private readonly FoeBasicConfig basic = first.basic;

    public int category => basic.category;

    public string enemyName { get; private set; } = first.basic.enemyName ?? "";

    public List<int> ids { get; } = [first.id];

    /// <returns>Whether the foe has joined the group.</returns>
    public bool check(FoeConfig config)
    {
        // The limit applies to the squared distance: sizes count as equal when they lie less than
        // 0.00001 apart.
        if (!Properties(config.basic).Equals(Properties(basic)) || Vector2.DistanceSquared(config.basic.size, basic.size) >= 1e-10f)
            return false;

        // The first name that isn't empty stays; TestWindow prints a foe's own name where it
        // differs.
        if (enemyName == "")
            enemyName = config.basic.enemyName ?? "";
        ids.Add(config.id);
        return true;
    }

    /// <summary>The group as a line of configuration, without default values.</summary>
    public string log1(int id) => string.Concat(
        $"[\"{id}\"] = {{enemyName = \"{enemyName}\", category = {category}, class = \"{basic.className}\", type = {basic.type}, ",
        $"character = {basic.character}, size = {{{basic.size.X}, {basic.size.Y}}}, ",
        $"health = {basic.health}, attack = {basic.attack}, defense = {basic.defense}, ",
        basic.stunTriggerCount != 0 ? $"stunTriggerCount = {basic.stunTriggerCount}, " : "",
        basic.ignoreContactFoe ? "ignoreContactFoe = true, " : "",
        basic.unstunned ? "unstunned = true, " : "",
        basic.unhitback ? "unhitback = true, " : "",
        basic.unhitfly ? "unhitfly = true, " : "",
        basic.ignoreStun ? "ignoreStun = true, " : "",
        basic.ignoreStunCount is not (0 or 2) ? $"ignoreStunCount = {basic.ignoreStunCount}, " : "",
        basic.ignoreStunDelay is not (0 or 5) ? $"ignoreStunDelay = {basic.ignoreStunDelay}, " : "",
        basic.healthBar is not (null or "" or "normal") ? $"healthBar = \"{basic.healthBar}\", " : "",
        basic.isStatic ? "isStatic = true, " : "",
        "},");

    /// <summary>
    /// The boxed tuple compares its values one by one. Size is left out because check allows it a
    /// tolerance. A property added to log1 belongs here too, or foes that differ in it would share
    /// a line.
    /// </summary>
    private static object Properties(FoeBasicConfig it) => (
        it.category, it.className, it.character, it.health, it.attack, it.defense, it.stunTriggerCount, it.ignoreContactFoe, it.unstunned,
        it.unhitback, it.unhitfly, it.ignoreStun, it.ignoreStunCount, it.ignoreStunDelay, it.healthBar, it.type, it.isStatic);
}
