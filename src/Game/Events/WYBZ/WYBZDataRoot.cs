namespace Game.Events;

// TODO: passes - level, cycle and the rewards that wait
public sealed class WYBZDataRoot : SimpleDataRoot<WYBZConfig, WYBZData, WYBZConfigRoot>
{
    public event Action? anyRewardStateChangeEvent;

    public void onAnyRewardStateChangeEvent() => anyRewardStateChangeEvent?.Invoke();

    /// <summary>For the children's events: whoever watches the pass need not know them.</summary>
    public void onAnyRewardStateChangeEvent<T>(T dump) => onAnyRewardStateChangeEvent();
}
