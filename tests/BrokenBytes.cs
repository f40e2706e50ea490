using Google.Protobuf;

/// <summary>Damaged input for parsers, as a bad connection or disk may produce it.</summary>
public static class BrokenBytes
{
    /// <summary>
    /// Parses every message from cut-off, damaged and random bytes. Each try must end quickly, with a message or a parse error.
    /// </summary>
    public static void Try(Schema schema, int tries)
    {
        var random = new Random(1);
        var samples = schema.Messages.Select(message => (message.Parser, Bytes: Schema.Fill(message).ToByteArray())).ToArray();
        var refused = 0;
        for (var i = 0; i < tries; i++)
        {
            var (parser, whole) = samples[i % samples.Length];
            var cut = i / samples.Length % 3 == 0;
            var bytes = cut ? whole[..random.Next(whole.Length + 1)] : i / samples.Length % 3 == 1 ? Damage(whole, random) : Noise(random);

            var started = Environment.CpuUsage.TotalTime;
            var allocated = GC.GetAllocatedBytesForCurrentThread();
            try
            {
                var message = parser.ParseFrom(bytes);
                // A message that was cut off may only be readable if the cut fell between two fields.
                if (cut)
                    Assert.Equal(bytes, message.ToByteArray());
            }
            catch (InvalidProtocolBufferException)
            {
                refused++;
            }

            Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - allocated, 0, 64 << 20);
            Assert.InRange((Environment.CpuUsage.TotalTime - started).TotalSeconds, 0, 5);
        }

        Assert.InRange(refused, tries / 3, tries);
    }

    static byte[] Damage(byte[] whole, Random random)
    {
        var bytes = whole.ToArray();
        for (var hits = random.Next(1, 4); hits > 0 && bytes.Length > 0; hits--)
            bytes[random.Next(bytes.Length)] = (byte)random.Next(256);
        return bytes;
    }

    static byte[] Noise(Random random)
    {
        var bytes = new byte[random.Next(1, 300)];
        random.NextBytes(bytes);
        return bytes;
    }
}
