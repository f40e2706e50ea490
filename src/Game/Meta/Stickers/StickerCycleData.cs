namespace Game.Meta;

/// <summary>Which album is collected now. Each new period brings the next one.</summary>
public sealed partial class StickerCycleData : UnitSimpleData<StickerCycleConfig>
{
    /// <summary>Server time before which no album starts.</summary>
    public const int StartTime = 1719411433;

    /// <summary>The album until the server has sent the period.</summary>
    private const int FirstAlbum = 2;

    [Saved] public int currId { get; set; } = FirstAlbum;

    /// <summary>The current period; 0 until the first album has started.</summary>
    [Saved] public int period { get; set; }

    public OpenData? openData => OpenDataHandler.Find(config.open);

    public int nextRefreshTime => NTPManager.Instance.time <= StartTime ? StartTime : openData?.endTime ?? 0;

    /// <summary>Whether the period has turned, so that the next album begins.</summary>
    public bool IsOver =>
        NTPManager.Instance.time >= StartTime && openData is { isOpen: true, model: { } model } && model.Period != period;

    public bool updateByNtpTime(int ntpTime) => ntpTime >= StartTime && period < 1;

    public int getAlbumId(int period) => config.list[Math.Max(period - 1, 0) % config.list.Count];

    /// <returns>Whether a new period has begun.</returns>
    public bool reset()
    {
        if (!IsOver)
            return false;

        period = openData!.model!.Period;
        currId = getAlbumId(period);
        return true;
    }
}
