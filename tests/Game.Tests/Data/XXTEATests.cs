/*
 * Checks the cipher for texts and the making of a key for each user. Fixed results pin both down,
 * so that a change which still reads its own output but no longer that of others is noticed.
 */
using Game.Data;
using Game.Data.Tables;

namespace Game.Tests.Data;

public sealed class XXTEATests
{
    [Fact]
    public void Others_read_what_we_encipher()
    {
        Assert.Equal("z8rprXwkVgQ=", XXTEA.Encrypt("{}", "abcdefg"));
        Assert.Equal("{}", XXTEA.Decrypt("z8rprXwkVgQ=", "abcdefg"));
    }

    /// <summary>
    /// The length follows from the UTF-8 bytes: the second text has 23, padded to 24, and four more
    /// make 28, which Base64 turns into 40 characters. "abc" goes from 3 to 4 to 8 bytes, hence 12.
    /// </summary>
    [Theory]
    [InlineData("abc", 12)]
    [InlineData("{\"山贼\":[1,2.5,null]}", 40)]
    public void A_text_comes_back(string text, int length)
    {
        var enciphered = XXTEA.Encrypt(text, "a key that is longer than the sixteen that count");
        Assert.Equal(length, enciphered.Length);
        // These are the first sixteen characters of the longer key; a shorter key is filled up
        // with zeros.
        Assert.Equal(text, XXTEA.Decrypt(enciphered, "a key that is lo"));
        Assert.Equal(text, XXTEA.Decrypt(XXTEA.Encrypt(text, "short"), "short\0\0\0"));
    }

    /// <summary>
    /// The first is not Base64, the second has 7 bytes and so no whole words, and the third has 12,
    /// so its size alone is no ground to refuse it.
    /// </summary>
    [Theory]
    [InlineData("{\"plain\":1}")]
    [InlineData("z8rprXwkVg==")]
    [InlineData("z8rprXwkVgR8JFYE")]
    public void What_is_damaged_gives_no_text(string damaged) => Assert.Null(XXTEA.Decrypt(damaged, "abcdefg"));

    [Fact]
    public void Each_user_has_a_key_of_his_own()
    {
        var source = string.Concat(Enumerable.Repeat("abcdefghijklmnopqrstuvwxyz012345", 5));
        Assert.Equal("74b582b3bc5efde51d3b7ee3193bc7eb", DatabaseManager.genSecret("u7", source));
        // The last two ids differ only in length, 40 and 41 nines, so what comes after the
        // fortieth character must count too.
        Assert.Equal(4, new[] { "", "u8", new string('9', 40), new string('9', 41) }.Select(id => DatabaseManager.genSecret(id, source)).Distinct().Count());
    }
}
