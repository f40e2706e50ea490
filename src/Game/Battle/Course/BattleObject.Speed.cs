namespace Game.Battle;

/// <summary>The battle's speed: normal, doubled, or paused.</summary>
public sealed partial class BattleObject
{
    private float _playSpeed = 1;
    private bool _speedUp;

    public bool enginePaused { get; private set; }

    /// <summary>Whether a skill speeds up the battle.</summary>
    public bool speedUp
    {
        get => _speedUp;
        set
        {
            if (_speedUp == value)
                return;

            _speedUp = value;
            reloadPlaySpeed();
        }
    }

    /// <summary>While the game is paused, a new speed waits until it goes on.</summary>
    public float playSpeed
    {
        get => _playSpeed;
        set
        {
            _playSpeed = value;
            if (!mainNode.paused)
                Time.Scale = value;
        }
    }

    public void reloadPlaySpeed() => playSpeed = enginePaused ? 0 : speedUp || mainData.settingData.speedup ? 2 : 1;

    private void startPlaySpeed() => mainData.setSpeedupAction += reloadPlaySpeed;

    private void stopPlaySpeed() => mainData.setSpeedupAction -= reloadPlaySpeed;
}
