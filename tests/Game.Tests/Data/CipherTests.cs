/*
 * Pins the enciphering of saves, the signature of requests and the key derived for each user to
 * known results, so that a change which would break the exchange with others shows up. Round trips
 * and damaged inputs cover the cases around them.
 */
namespace Game.Tests.Data;

public sealed class CipherTests
{
    [Fact]
    public void Others_read_what_we_encipher()
    {
        Assert.Equal("z8rprXwkVgQ=", XXTEA.Encrypt("{}", "abcdefg"));
        Assert.Equal("{}", XXTEA.Decrypt("z8rprXwkVgQ=", "abcdefg"));
    }

    /// <summary>
    /// A length word is added and the text is filled up to whole words before Base64: "abc" takes 4
    /// + 4 bytes, which makes 12 characters. Only the first sixteen characters of a key count, and
    /// a shorter key is filled up with zeros.
    /// </summary>
    [Theory]
    [InlineData("abc", 12)]
    [InlineData("{\"山贼\":[1,2.5,null]}", 40)]
    public void A_text_comes_back(string text, int length)
    {
        var enciphered = XXTEA.Encrypt(text, "a key that is longer than the sixteen that count");
        Assert.Equal(length, enciphered.Length);
        Assert.Equal(text, XXTEA.Decrypt(enciphered, "a key that is lo"));
        Assert.Equal(text, XXTEA.Decrypt(XXTEA.Encrypt(text, "short"), "short\0\0\0"));
    }

    /// <summary>
    /// The first is not Base64, the second holds 7 bytes and so no whole words, and the third has
    /// whole words that do not decipher to a valid text. Each gives null and no exception.
    /// </summary>
    [Theory]
    [InlineData("{\"plain\":1}")]
    [InlineData("z8rprXwkVg==")]
    [InlineData("z8rprXwkVgR8JFYE")]
    public void What_is_damaged_gives_no_text(string damaged) => Assert.Null(XXTEA.Decrypt(damaged, "abcdefg"));

    [Fact]
    public void Signatures_are_those_of_the_server()
    {
        const string key = "abcdefghijklmnopqrstuvwxyz012345";
        // The values are set between pieces of the key: "ab", "0", "cdef", "false", "gh". A null
        // adds nothing, but the pieces around it stay.
        Assert.Equal("ab0cdeffalsegh", Signature.Weave(key, ["0", "false"]));
        Assert.Equal("0c69c6848b217a60c1d52187ffa4be7b", Signature.Of(key, "0", "false"));
        Assert.Equal("ab0cdefgh", Signature.Weave(key, ["0", null]));
    }

    [Fact]
    public void Each_user_has_a_key_of_his_own()
    {
        var source = string.Concat(Enumerable.Repeat("abcdefghijklmnopqrstuvwxyz012345", 5));
        Assert.Equal("74b582b3bc5efde51d3b7ee3193bc7eb", DatabaseManager.genSecret("u7", source));
        // The four ids, among them an empty one and two long ones that differ only by one digit in
        // length, must give four different keys.
        Assert.Equal(4, new[] { "", "u8", new string('9', 40), new string('9', 41) }.Select(id => DatabaseManager.genSecret(id, source)).Distinct().Count());
    }
}
