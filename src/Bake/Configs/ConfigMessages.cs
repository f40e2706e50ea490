/*
 * Turns the JSON of certain configuration modules into the binary form of protobuf messages. A
 * fixed table gives the root message for each module name; callers ask it through Has and Modules,
 * and Bake hands the descriptor to MessageJson.Read and serializes the message that comes back.
 * Bake indexes the table directly, so it needs a name for which Has is true; another one throws
 * KeyNotFoundException.
 */
using Engine;
using Game.Battle;
using Game.Data;
using Game.Events;
using Game.Guide;
using Game.Store;
using Google.Protobuf;
using Google.Protobuf.Reflection;

namespace Bake.Configs;

/// <summary>The configuration modules that the game reads as messages. They are written as JSON like all others.</summary>
internal static class ConfigMessages
{
    /// <summary>
    /// Names are case-sensitive. Two of them may share a message: npcCategory is read with the same
    /// root as foeCategory. The descriptor decides which field names the JSON may use.
    /// </summary>
    private static readonly Dictionary<string, MessageDescriptor> Roots = new()
    {
        ["bullet"] = BulletConfigRoot.Descriptor,
        ["chainedGiftHD2"] = ChainedGiftHD2ConfigRoot.Descriptor,
        ["cost"] = CostConfigRoot.Descriptor,
        ["equipmentBonus"] = EquipmentBonusConfigRoot.Descriptor,
        ["foeCategory"] = FoeCategoryConfigRoot.Descriptor,
        ["guide"] = GuideConfigRoot.Descriptor,
        ["jxhl"] = JXHLConfigRoot.Descriptor,
        ["localizable"] = LocalizableConfigRoot.Descriptor,
        ["loginBonus"] = LoginBonusConfigRoot.Descriptor,
        ["npcCategory"] = FoeCategoryConfigRoot.Descriptor,
        ["object"] = ObjectConfigRoot.Descriptor,
        ["raceHD"] = RaceHDConfigRoot.Descriptor,
        ["redeem"] = RedeemConfigRoot.Descriptor,
        ["reward"] = RewardConfigRoot.Descriptor,
        ["skin"] = SkinConfigRoot.Descriptor,
        ["statistic"] = StatisticConfig.Descriptor,
        ["treasureHub"] = TreasureHubConfigRoot.Descriptor,
        ["trialBonus"] = TrialBonusConfigRoot.Descriptor,
        ["unitAnime"] = UnitAnimeConfigRoot.Descriptor,
        ["unitEffect"] = UnitEffectConfigRoot.Descriptor,
        ["unitOther"] = UnitOtherConfigRoot.Descriptor,
        ["xmwc"] = XMWCConfigRoot.Descriptor,
        ["xtjtrial"] = XTJTrialConfigRoot.Descriptor,
        ["ylxx"] = YLXXConfigRoot.Descriptor,
    };

    /// <summary>
    /// A view of the table's keys; a dictionary promises no order for them.
    /// </summary>
    public static IReadOnlyCollection<string> Modules => Roots.Keys;

    public static bool Has(string module) => Roots.ContainsKey(module);

    /// <summary>The content of the module's `.bytes` file.</summary>
    /// <exception cref="ContentException">A field that the message does not have, or a value of another kind.</exception>
    public static byte[] Bake(string module, PlacedJson json) => MessageJson.Read(json, Roots[module]).ToByteArray();
}
