namespace Game.State;

/// <summary>What others ask of the <see cref="Uploads"/>.</summary>
partial class EducationData
{
    private Uploads uploads => field ??= new(this);

    public PackData packData => uploads.Data;

    public PackStatus packStatus => uploads.packStatus;

    public void pack(string key, string val) => uploads.pack(key, val);
    public void savePack() => uploads.Save();
    public void addCurrentPackDelay(float tm) => uploads.addCurrentPackDelay(tm);
    public void UploadNow(Action<bool>? then = null) => uploads.UploadNow(then);
    public void UploadLast() => uploads.UploadLast();
    private void startPack() => uploads.Start();
    private void updatePack() => uploads.Update();
}
