using System.Globalization;

namespace Game.Battle;

partial class DotConfig
{
    /// <summary>A sentence for the player that tells what raises the damage.</summary>
    public string dotDesc => string.Format(CultureInfo.InvariantCulture, LocalizedUtils.StringForKey("{0}伤害越高，烟雾效果伤害越高"), Base);
}
