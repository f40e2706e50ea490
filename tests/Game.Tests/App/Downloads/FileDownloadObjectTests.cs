/*
 * Runs one batch of five names, two of which are not in the packed content, and checks that the
 * batch still ends exactly once, whatever its kind and its number at once.
 */
namespace Game.Tests.App;

public sealed class FileDownloadObjectTests : GameTest
{
    public FileDownloadObjectTests() => WithoutContent();

    [Theory]
    [InlineData(FileDownloadObject.Json, 2, 3)]
    [InlineData(FileDownloadObject.Json, 0, 3)]
    [InlineData(FileDownloadObject.Skel, 2, 0)]
    [InlineData(FileDownloadObject.Package, 2, 0)]
    [InlineData("film", 2, 0)]
    public void It_ends_once_whatever_is_missing(string kind, int atOnce, int texts)
    {
        Pack(("a.json", "1"), ("b.json", "2"), ("c.json", "3"));
        Time.LetFramesDriveTheClock(DateTimeOffset.UnixEpoch);
        var readAtTheEnd = new List<int>();

        new FileDownloadObject
        {
            fileType = kind, count = atOnce, fileNames = ["a.json", "lost.json", "b.json", "gone.json", "c.json"],
            completeAction = () => readAtTheEnd.Add(CacheManager.Instance.cacheTextAssets.Count),
        }.start();
        for (var i = 0; i < 30; i++)
            GameLoop.Frame(Time.FixedStep);

        // One entry is added per call of completeAction, so a second ending would fail here too.
        // Three of the five names exist.
        Assert.Equal([texts], readAtTheEnd);
    }
}
