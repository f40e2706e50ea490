using EducationUI;
using Game.Battle;
using Game.Core;
using Game.Meta.Equipments;
using Game.Meta.Rewards;

namespace CommonUI;

/// <summary>Tells in words what a reward is and does. It is as high as its text.</summary>
// TODO: common screens - the other kinds of rewards; equipment - skills, caps and sets on the pages "weapon" and "equipment"
public partial class ItemDetailInfoNode
{
    private const string Faint = "#B7A88F";

    /// <summary>The name of what it describes.</summary>
    public string objName { get; private set; } = "";

    public void reload(EducationNode educationNode, SimpleRewardConfig cfg)
    {
        (objName, descLabel.Text) = cfg.rewardType switch
        {
            SimpleRewardType.Resource => (
                Resource.getResourceName(cfg.rewardId),
                LocalizedUtils.StringForKey(ObjectDataHandler.Instance.GetObjectConfig(ObjectType.Resource, cfg.rewardId)?.Desc)),
            SimpleRewardType.Equipment or SimpleRewardType.EquipmentInstance or SimpleRewardType.EquipmentTryUse
                when educationNode.mainData.equipmentDataRoot?.getData(cfg.rewardId) is { } data =>
                (data.name, Describe(data.config, cfg.rewardInstance as EquipmentInstance)),
            _ => ("", ""),
        };
        descType.SelectedPage = "normal";
        Height = descLabel.Height + 2 * descLabel.Top;
    }

    private static EquipmentInstance Sample(EquipmentConfig config)
    {
        var sample = new EquipmentInstance();
        sample.initialize();
        sample.reloadDataByIdAndConfig(0, config);
        return sample;
    }

    private static string Describe(EquipmentConfig config, EquipmentInstance? instance)
    {
        if (config.isMaterial)
            return LocalizedUtils.StringForKey(config.objectConfig?.Desc);

        var gives = BattleProperty.getPropertyDesc((instance ?? Sample(config)).properties, null, config);
        return string.IsNullOrEmpty(config.desc)
            ? gives
            : gives + "\n" + StringConvert.colorString(LocalizedUtils.StringForKey(config.desc), Faint);
    }
}
