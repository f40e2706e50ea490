using EducationUI;

namespace Game.Meta;

/// <summary>A kind of bullets that many techs use, with the note that explains it.</summary>
/// <param name="key">The word for it in descriptions.</param>
public sealed class TechCategory(int id, string key, string format)
{
    public const int none = 0;
    public const int lj = 1;
    public const int sdl = 2;
    public const int tlz = 3;

    /// <summary>The number of marks that a falling sword leaves without bonuses.</summary>
    private const int SwordSigns = 3;

    public static readonly TechCategory[] keys =
    [
        new(lj, "落剑", "[color=#ff6600]落剑[/color]：优先攻击血量上限最高的敌人，每把造成攻击力*[color=#ff6600]30%[/color]伤害并附带[color=#ff6600][ljSignCount][/color]层剑气"),
        new(sdl, "闪电链", "[color=#ff6600]闪电链[/color]：弹射最近的敌人，每次弹射造成攻击力*[color=#ff6600]100%[/color]伤害"),
        new(tlz, "天雷掌", "[color=#ff6600]天雷掌[/color]：每道造成攻击力*[color=#ff6600]200%[/color]的范围伤害"),
    ];

    public int id { get; } = id;

    public string key { get; } = key;

    /// <summary>Created at each call, because the language may have changed.</summary>
    public DescObject descObj
    {
        get
        {
            var text = new DescObject(format);
            text.add("[ljSignCount]", static () => EducationNode.Instance?.battleObject?.hero is { } hero
                ? $"{Math.Max(hero.minLjSignCount, hero.ljSignCount + SwordSigns)}"
                : "0");
            return text;
        }
    }

    public string desc => descObj.getResult();
}
