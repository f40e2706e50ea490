namespace Game.Events;

/// <summary>The effects of a dice board's adventures.</summary>
partial class HDContentData
{
    /// <summary>An effect was added.</summary>
    public event Action? triggerEventEffectAction;

    public Dictionary<int, HDEventEffectData> eventEffect { get; private set; } = [];

    public Dictionary<int, HDEventEffectPoolData> eventEffectPool { get; private set; } = [];

    /// <summary>All effects of this run, the newest first, including those that are over.</summary>
    public List<HDEventEffectInstance> eventEffectInstList => [.. Effects.OrderByDescending(static one => one.effectInstId)];

    public int eventEffectInstId { get; private set; }

    private IEnumerable<HDEventEffectInstance> Effects => eventEffect.Values.SelectMany(static effect => effect.instanceDatas);

    private List<HDEventEffectInstance> RunningEffects => [.. Effects.Where(static one => !one.over)];

    /// <summary>Begins the effect to which the player's answer has led. Tiles ahead are boosted at once.</summary>
    public HDEventEffectInstance EndAdventure(int effectId)
    {
        IsAdventureDue = false;
        var effect = addEffect(effectId);
        if (effect.config.type == HDEventEffectType.diceReward && curDiceMap is { } map)
        {
            for (var left = effect.config.count; left > 0; left--)
                map.getRewardByIndex(map.index)?.updateRate(effect.config.rate);
            effect.trigger();
        }

        return effect;
    }

    public HDEventEffectInstance addEffect(int effectId)
    {
        var instance = eventEffect[effectId].addInstanceData();
        instance.effectInstId = ++eventEffectInstId;
        triggerEventEffectAction?.Invoke();
        return instance;
    }

    public float getRewardRateByEventEffect(int type) => Running(type).Sum(static one => one.config.rate);

    public void triggerRewardRateEffect(int type) => Running(type).ForEach(static one => one.trigger());

    private List<HDEventEffectInstance> Running(int type) => RunningEffects.FindAll(one => one.config.type == type);
}
