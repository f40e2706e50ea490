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
    [Saved] public int period { get; private set; }

    // When this season and the one before have begun.
    [Saved("b")] private int begin { get; set; }
    [Saved("lb")] private int lastBegin { get; set; }

    [Saved("lid")] private int lastId { get; set; }

    public OpenData? openData => OpenDataHandler.Find(config.open);

    public int nextRefreshTime => NTPManager.Instance.time <= StartTime ? StartTime : openData?.endTime ?? 0;

    /// <summary>Whether the period has turned, so that the next album begins.</summary>
    public bool IsOver =>
        NTPManager.Instance.time >= StartTime && openData is { isOpen: true, model: { } model } && model.Period != period;

    /// <summary>Whether the last season goes on: the machine's clock was ahead when it ended, and is right again.</summary>
    public bool IsBack => openData is { isOpen: true, model: { } model } && model.Period == period
        && openData.BeganAt(lastBegin) && !openData.BeganAt(begin);

    public bool updateByNtpTime(int ntpTime) => ntpTime >= StartTime && period < 1;

    public int getAlbumId(int period) => config.list[Math.Max(period - 1, 0) % config.list.Count];

    /// <summary>Notes when this season has begun: an older save doesn't tell.</summary>
    /// <returns>False if it is known, or can't be.</returns>
    public bool NoteBegin()
    {
        if (begin > 0 || openData is not { isOpen: true, model: { } model } || model.Period != period)
            return false;

        begin = openData.beginTime;
        return true;
    }

    /// <returns>Whether a new period has begun.</returns>
    public bool reset()
    {
        if (!IsOver)
            return false;

        period = openData!.model!.Period;
        (lastId, lastBegin, currId, begin) = (currId, begin, getAlbumId(period), openData.beginTime);
        return true;
    }

    /// <summary>Returns to the last season. This one goes on in its own time.</summary>
    public void BringBack() => (lastId, lastBegin, currId, begin) = (currId, begin, lastId, lastBegin);
}
