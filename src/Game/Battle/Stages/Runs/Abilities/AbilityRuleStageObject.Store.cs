namespace Game.Battle;

/// <summary>The goods of the store between two waves, and their effects on the hero.</summary>
public partial class AbilityRuleStageObject
{
    /// <summary>The name under which bought attack is added to the hero's property.</summary>
    private const string StoreShare = "item2";

    private float boughtAttack;

    /// <summary>Draws the store's goods. Their abilities stay out of the pools until <see cref="endStore"/>.</summary>
    public List<StoreAbilityObject> beginStore()
    {
        ReturnOffer();
        var store = abilitySelect.store;
        List<StoreAbilityObject> goods = [];
        foreach (var line in JoinedSects.Any() ? store.reward1 : store.reward2)
        {
            if (line.rewardType == SimpleRewardType.Item)
            {
                goods.Add(new StoreAbilityObject(
                    line, store.item.GetValueOrDefault(line.rewardId), null, getCostByItem(line, line.rewardId)));
                continue;
            }

            var pool = StorePoolOf(line);
            var selectType = line.rewardType == SimpleRewardType.CommonAbility ? AbilitySelectType.normal : AbilitySelectType.store;
            for (var i = 0; i < line.count; i++)
            {
                pool.RemoveAll(selectAbilityList.Contains); // a second one might be paid for at its highest level
                if (pool.getRandomOne() is not { } ability)
                    break;

                addAbilityToSelect(ability, selectType);
                goods.Add(new StoreAbilityObject(line, null, ability, getCostByItem(line, ability.config.quality)));
            }
        }

        return goods;
    }

    public void addAbilityByStore(AbilityData abilityData)
    {
        battleObject.hero.addAbility(abilityData);
        selectAbilityList.Remove(abilityData);
    }

    /// <summary>Whether the item does nothing now: a remedy, for a hero who has that much health.</summary>
    public bool IsUseless(TrialAbilitySelectStoreItemConfig item) =>
        item.type == TrialAbilitySelectStoreItemType.recover
        && battleObject.hero.ins is var hero && hero.currentHealth >= hero.maxHealth * item.rate;

    public void UseItem(TrialAbilitySelectStoreItemConfig item)
    {
        var hero = battleObject.hero.ins;
        if (item.type == TrialAbilitySelectStoreItemType.recover)
            hero.recover(Math.Max(item.rate, (float)(hero.currentHealth / hero.maxHealth))); // a remedy never takes health away
        else if (item.type == TrialAbilitySelectStoreItemType.attack)
            RaiseAttack(item.rate);
    }

    public void endStore() => ReturnOffer();

    private void RaiseAttack(float rate) => battleObject.hero.setPropertyValue(BattleProperty.AttackRate, StoreShare, boughtAttack += rate);

    private List<AbilityData> StorePoolOf(SimpleRewardConfig line) => line.rewardType switch
    {
        SimpleRewardType.CommonAbility => Learnable([commonAbilityObj], AbilityCategory.CommonAbility, line.rewardId),
        SimpleRewardType.StoreCommonAbility => Learnable([commonAbilityObj], AbilityCategory.CommonAbility, line.rewardId, inStore: true),
        SimpleRewardType.StoreExtraAbility => Learnable(JoinedSects, AbilityCategory.ExtraAbility, line.rewardId, inStore: true),
        _ => [],
    };

    /// <param name="key">An item's id, or an ability's quality.</param>
    private SimpleRewardConfig? getCostByItem(SimpleRewardConfig line, int key) => abilitySelect.store.cost.FirstOrDefault(cost =>
        cost.rewardType == line.rewardType && (cost.rewardId == key || cost.rewardId < 0 && line.rewardType != SimpleRewardType.Item));
}

/// <summary>One thing in the store: an item or an ability, and its price in battle gold.</summary>
public sealed record StoreAbilityObject(
    SimpleRewardConfig reward, TrialAbilitySelectStoreItemConfig? itemConfig, AbilityData? abilityData, SimpleRewardConfig? cost);
