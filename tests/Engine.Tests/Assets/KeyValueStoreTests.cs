/*
 * Tests that a KeyValueStore gives back whole flushes after a normal close, a cut or damaged file,
 * a full disk and a killed program. The harder cases run this test assembly as a second process,
 * whose Program leads to WriteUntilFull or WriteForever and reports finished rounds on standard
 * output; the test then opens the store and compares. ValueOf ties both sides together: it
 * computes a value from round and key alone, so the test knows what must be there. FillDisk
 * instead puts a failing stream into a store of the test's own process.
 */
using System.Diagnostics;
using System.Reflection;
using Engine.Assets;

namespace Engine.Tests.Assets;

public sealed class KeyValueStoreTests : EngineTest
{
    private const int KeyCount = 10;

    private readonly string folder = Directory.CreateTempSubdirectory("store").FullName;

    private string File => Path.Join(folder, "player.store");

    public override void Dispose()
    {
        Directory.Delete(folder, recursive: true);
        base.Dispose();
    }

    [Fact]
    public void Values_are_there_again_after_a_flush()
    {
        using (var store = KeyValueStore.Open(File))
        {
            store.Set("gone", "x");
            store.Set("texts", "\"火焰\"\n\0");
            store.Flush();
            // These two changes are not flushed here, so closing the store has to write them.
            store.Delete("gone");
            store.Set("empty", "");
        }

        using var again = KeyValueStore.Open(File);
        Assert.Equal(["empty", "texts"], again.Keys.Order());
        // An empty value is kept as such, and null means that there is no such key.
        Assert.Equal(("\"火焰\"\n\0", "", null), (again.Get("texts"), again.Get("empty"), again.Get("gone")));
        Assert.Throws<IOException>(() => KeyValueStore.Open(File)); // a second program would overwrite the first one's
    }

    [Fact]
    public void A_store_cut_off_anywhere_holds_the_last_whole_flush()
    {
        // Index i holds the file's length after flush i, with 0 for no flush at all. A cut between
        // ends[1] and ends[2] must therefore give round 1: "1" for a and one letter for b.
        var ends = new List<long> { 0 };
        using (var store = KeyValueStore.Open(File))
        {
            for (var i = 1; i <= 3; i++)
            {
                store.Set("a", $"{i}");
                store.Set("b", new string('b', i));
                store.Flush();
                ends.Add(new FileInfo(File).Length);
            }
        }

        var whole = System.IO.File.ReadAllBytes(File);
        for (var length = 0; length <= whole.Length; length++)
        {
            System.IO.File.WriteAllBytes(File, whole[..length]);
            var last = ends.FindLastIndex(end => end <= length);
            using (var cut = KeyValueStore.Open(File))
            {
                Assert.Equal(last == 0 ? null : $"{last}", cut.Get("a"));
                Assert.Equal(last, cut.Get("b")?.Length ?? 0);
                // Writing after the cut shows that the torn rest doesn't spoil what is added
                // behind it.
                cut.Set("a", "after");
            }

            using var after = KeyValueStore.Open(File);
            Assert.Equal("after", after.Get("a"));
        }
    }

    [Fact]
    public void Damage_costs_one_value_and_its_bytes_are_kept()
    {
        using (var store = KeyValueStore.Open(File))
        {
            foreach (var key in new[] { "a", "b", "c" })
            {
                store.Set(key, "old" + key);
                store.Flush();
            }

            // Closing the store writes this as the last entry, so the damage to the file's last
            // byte below hits it and b falls back to "oldb".
            store.Set("b", "new");
        }

        var bytes = System.IO.File.ReadAllBytes(File);
        var place = bytes.AsSpan().IndexOf("oldc"u8);
        // Hits the only value c ever had, so nothing is left to fall back to.
        bytes[place] = (byte)'X';
        bytes[^1] = (byte)'X';
        System.IO.File.WriteAllBytes(File, bytes);

        using (var store = KeyValueStore.Open(File))
        {
            Assert.Equal(("olda", "oldb", null), (store.Get("a"), store.Get("b"), store.Get("c")));
            Assert.True(System.IO.File.ReadAllBytes(store.DamagedBytes!).AsSpan().IndexOf("Xldc"u8) > 0);
        }

        using var again = KeyValueStore.Open(File);
        // The damage was dealt with when the store was first opened, and isn't reported a second
        // time.
        Assert.Null(again.DamagedBytes);
        Assert.Equal("oldb", again.Get("b"));
    }

    /// <summary>The program may write no more than 200 KB to a file, which is as good as a full disk.</summary>
    [Fact]
    public void On_a_full_disk_the_last_flush_that_had_room_stays_whole()
    {
        if (OperatingSystem.IsWindows())
            return;

        // Ignoring XFSZ makes a write beyond the limit fail with an error instead of killing the
        // program, and exec passes on both this and the limit.
        var command = $"trap '' XFSZ; ulimit -f 200; exec dotnet '{typeof(Program).Assembly.Location}' fill '{File}' 2>/dev/null";
        using var writer = Process.Start(new ProcessStartInfo("bash", ["-c", command])
        {
            RedirectStandardOutput = true,
            Environment = { ["DOTNET_EnableWriteXorExecute"] = "0" }, // otherwise the runtime itself needs a large file
        })!;
        var lastWithRoom = int.Parse(writer.StandardOutput.ReadToEnd());
        writer.WaitForExit();
        // Without one round that had room, the comparison below would prove nothing.
        Assert.True(lastWithRoom > 0);

        using var store = KeyValueStore.Open(File);
        Assert.Equal((null, ValueOf(lastWithRoom, 0), ValueOf(lastWithRoom, 1)), (store.DamagedBytes, store.Get("0"), store.Get("1")));
    }

    [Fact]
    public void A_copy_that_cannot_be_finished_takes_no_room()
    {
        // GetFiles doesn't list this folder, so anything beside the store itself would be a
        // leftover of the failed copy.
        Directory.CreateDirectory(File + ".copy"); // nothing can replace it
        using (var store = KeyValueStore.Open(File))
        {
            store.Set("a", "b");
            store.KeepCopy();
        }

        Assert.Equal([File], Directory.GetFiles(folder));
    }

    /// <summary>The old file is full of outdated values, so the new one has room for what no longer fits.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void On_a_full_disk_a_shorter_new_file_takes_the_last_changes(bool quits)
    {
        using var full = new FullDisk(File + ".full");
        using (var store = KeyValueStore.Open(File))
        {
            for (var length = 600_000; length < 600_002; length++)
            {
                store.Set("a", new string('a', length));
                store.Flush(); // the second one begins the new file
            }

            // From here on the old file takes no more bytes, so both changes can only be saved
            // through the new one.
            FillDisk(store, full);
            store.Set("a", "new");
            store.Set("b", "new");
            store.Flush();
            if (!quits)
            {
                // A flush may fail until the new file has taken over, so it is repeated until one
                // succeeds. When the program quits instead, closing the store has to finish this.
                Assert.True(SpinWait.SpinUntil(() => store.FlushInBackground().Result, TimeSpan.FromSeconds(20)));
                Assert.False(store.CannotWrite);
            }
        }

        ExpectedErrors = Log.ErrorCount; // one, if the disk was full before the new file was ready
        using var again = KeyValueStore.Open(File);
        Assert.Equal(("new", "new"), (again.Get("a"), again.Get("b")));
    }

    /// <summary>An upload waits for the flush, and goes out even if that has failed.</summary>
    [Fact]
    public async Task A_disk_that_is_gone_makes_a_flush_fail_and_not_throw()
    {
        using var gone = new FullDisk(File + ".gone") { IsGone = true };
        using var store = KeyValueStore.Open(File);
        // Here not even the length can change, so there is no way left to save anything.
        FillDisk(store, gone);
        store.Set("a", "new");
        Assert.False(await store.FlushInBackground());
        Assert.True(store.CannotWrite);
        ExpectedErrors = 1;
    }

    /// <summary>Programs that each write four stores without pause are killed, whatever they are doing: 200 stores in all.</summary>
    [Fact]
    public void No_kill_leaves_half_a_value_or_half_a_flush()
    {
        var rewritten = 0;
        Parallel.For(0, 2, program =>
        {
            var random = new Random(program);
            // The paths stay the same for all 25 kills, so each new program goes on with the
            // stores that the last one left behind.
            string[] paths = [.. Enumerable.Range(0, 4).Select(store => $"{File}{program}{store}")];
            for (var kill = 0; kill < 25; kill++)
            {
                foreach (var (path, promised) in paths.Zip(WriteUntilKilled(paths, random.Next(30))))
                {
                    using var store = KeyValueStore.Open(path);
                    // Key 0 tells the round, and every other key must then come from that same
                    // round. It can't be missing, because WriteUntilKilled waits for a first flush
                    // of each store.
                    var round = int.Parse(store.Get("0")!.Split(':')[0]);
                    // The store may be ahead, since a kill can come between a flush and the line
                    // that tells of it.
                    Assert.True(round >= promised, $"flush {promised} was done, but the store holds {round}");
                    for (var key = 0; key < KeyCount; key++)
                        Assert.Equal(ValueOf(round, key), store.Get($"{key}"));
                    // A round adds about 100,000 characters, so a file with fewer than 40,000
                    // bytes per round must have dropped old values.
                    if (new FileInfo(path).Length < round * 40_000L)
                        Interlocked.Increment(ref rewritten);
                }
            }
        });
        Assert.True(rewritten > 0, "the writers never got so far that the file was written anew");
    }

    /// <summary>What the writing program does: see <see cref="Program"/>. It tells of each flush as "store:round".</summary>
    internal static void WriteForever(string[] paths)
    {
        // One thread for each store; the index is what WriteUntilKilled later uses to tell the
        // lines apart.
        var writers = paths.Select((path, index) => new Thread(() => WriteForever(path, index))).ToList();
        writers.ForEach(writer => writer.Start());
        writers.ForEach(writer => writer.Join());
    }

    internal static void WriteUntilFull(string path)
    {
        var store = KeyValueStore.Open(path);
        var round = 0;
        while (!store.CannotWrite)
        {
            round++;
            store.Set("0", ValueOf(round, 0));
            store.Set("1", ValueOf(round, 1));
            store.Flush();
        }

        // The round that ended the loop is the one that failed, so the one before it was the last
        // with room.
        Console.Out.WriteLine(round - 1);
    }

    /// <summary>
    /// Closes the store's real stream and puts the given one in its place. Both fields are found by
    /// the name "file", so renaming either breaks the tests that use this.
    /// </summary>
    private static void FillDisk(KeyValueStore store, FullDisk full)
    {
        const BindingFlags hidden = BindingFlags.Instance | BindingFlags.NonPublic;
        var file = typeof(KeyValueStore).GetField("file", hidden)!.GetValue(store);
        var stream = typeof(KeyValueFile).GetField("file", hidden)!;
        ((FileStream)stream.GetValue(file)!).Dispose();
        stream.SetValue(file, full);
    }

    /// <summary>
    /// Gives "round:letters" with a length from 0 to 19,999 that changes with both numbers. Round 3
    /// and key 2 make (23,757 + 209,458) % 20,000 = 13,215 times the letter c. The long factors
    /// keep the products from overflowing.
    /// </summary>
    private static string ValueOf(int round, int key) => $"{round}:{new string((char)('a' + key), (int)((round * 7919L + key * 104729L) % 20_000))}";

    private static void WriteForever(string path, int index)
    {
        using var store = KeyValueStore.Open(path);
        // Goes on after the round found in the store, or starts with 1 if it is new. Rounds must
        // never be 0, which WriteUntilKilled takes for "nothing told yet".
        for (var round = int.Parse(store.Get("0")?.Split(':')[0] ?? "0") + 1; ; round++)
        {
            for (var key = 0; key < KeyCount; key++)
                store.Set($"{key}", ValueOf(round, key));
            store.Flush();
            // Told only after Flush has returned, because the test takes each line as a promise
            // that the round is on disk.
            Console.Out.WriteLine($"{index}:{round}");
        }
    }

    /// <summary>The last flush of each store that the program told of.</summary>
    private static int[] WriteUntilKilled(string[] paths, int milliseconds)
    {
        using var writer = Process.Start(new ProcessStartInfo("dotnet", [typeof(Program).Assembly.Location, "write", .. paths])
        {
            RedirectStandardOutput = true,
            Environment = { ["TMPDIR"] = Path.GetDirectoryName(paths[0]) }, // a killed program can't remove what it left there
        })!;
        var promised = new int[paths.Length];
        while (promised.Contains(0)) // from the first flushes on it may happen any time
            Note(writer.StandardOutput.ReadLine()!);
        Thread.Sleep(milliseconds);
        writer.Kill();
        // Lines written before the kill may still wait in the pipe, and they count as promises
        // too.
        while (writer.StandardOutput.ReadLine() is { } line)
            Note(line);
        writer.WaitForExit();
        return promised;

        void Note(string line)
        {
            // A number cut short, such as 12 from 123, is too small, and Math.Max then keeps the
            // larger round told before.
            if (line.Split(':') is [var store, var told] && int.TryParse(told, out var round)) // the last line may be cut off
                promised[int.Parse(store)] = Math.Max(promised[int.Parse(store)], round);
        }
    }

    private sealed class FullDisk(string path) : FileStream(path, FileMode.Create)
    {
        /// <summary>Whether not even the length of a file can change any more.</summary>
        public bool IsGone { get; init; }

        public override void SetLength(long value)
        {
            if (IsGone)
                throw new IOException("Input/output error");

            base.SetLength(value);
        }

        /// <summary>
        /// Only writing fails. The stream still has a real, empty file of its own, so its length
        /// can be changed unless IsGone is set.
        /// </summary>
        public override void Write(ReadOnlySpan<byte> buffer) => throw new IOException("No space left on device");
    }
}
