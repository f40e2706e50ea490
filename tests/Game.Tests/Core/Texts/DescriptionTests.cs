/*
 * Checks how bracketed keys in descriptions are replaced by values, and the cache that evicts
 * little-used entries. A DescObject translates its sentence first and fills in the keys
 * afterwards, while DataStringFormater applies one set of keys to many texts. Values come from
 * callbacks, so the tests change captured variables or count calls to see when a callback really
 * runs.
 */
namespace Game.Tests.Core;

public class DescriptionTests
{
    [Fact]
    public void Named_keys_show_their_values_in_the_translated_sentence()
    {
        // The translation swaps the two keys, so values must follow their names and not their
        // positions. Its doubled braces come out single after formatting.
        using var texts = new Texts(("伤害提高[rate]，持续[time]秒", "持續[time]秒，傷害提高[rate]{{!}}"));
        var time = 3;
        var once = Description(false);
        var always = Description(true);

        Assert.Equal("持續3秒，傷害提高50%{!}", once.getResult());
        Assert.Equal("持續3秒，傷害提高50%{!}", always.getResult());
        time = 4;
        Assert.Equal("持續3秒，傷害提高50%{!}", once.getResult());
        Assert.Equal("持續4秒，傷害提高50%{!}", always.getResult());

        DescObject Description(bool refresh)
        {
            var description = new DescObject("伤害提高[rate]，持续[time]秒", refresh);
            // The later value for [rate] replaces this one. The getter for [missing] throws, which
            // proves that keys absent from the sentence are never evaluated.
            description.add("[rate]", () => "?");
            description.add("[missing]", () => throw new InvalidOperationException("nobody asked for this key"));
            description.add("[time]", () => time.ToString());
            description.add("[rate]", () => "50%");
            return description;
        }
    }

    [Fact]
    public void Braces_are_a_pattern_only_beside_keys()
    {
        var plain = new DescObject("{江湖}");
        var broken = new DescObject("{江湖}[count]");
        broken.add("[count]", () => null);

        Assert.Equal("{江湖}", plain.getResult());
        // With a key present the sentence goes through formatting, where {江湖} is no valid
        // placeholder. Without keys the same braces pass untouched.
        Assert.Throws<FormatException>(broken.getResult);
        Assert.Equal("", new DescObject(null).getResult());
    }

    [Fact]
    public void A_set_of_keys_fills_any_text()
    {
        var level = 1;
        var written = 0;
        var keys = new DataStringFormater();
        keys.SetFormatObj("[name]", () => "李四");
        // The counter in the text shows how often it was written: both uses of [level] share one
        // writing, and going back to level 1 later finds "1级1" again.
        keys.SetFormatObj("[level]", () => level, value => $"{value}级{++written}");

        Assert.Equal("李四：1级1，1级1 [late]", keys.getFormatString("[name]：[level]，[level] [late]"));
        level = 2;
        Assert.Equal("2级2", keys.getFormatString("[level]"));
        level = 1;
        Assert.Equal("1级1", keys.getFormatString("[level]")); // remembered, not written again

        keys.SetFormatObj("[late]", () => "!");
        keys.SetFormatObj("[name]", () => "王五");
        // A text seen before keeps [late] as plain text although the key exists by now, but its
        // known keys take new getters. A text not seen before does find [late].
        Assert.Equal("王五：1级1，1级1 [late]", keys.getFormatString("[name]：[level]，[level] [late]"));
        Assert.Equal("!", keys.getFormatString("[late]"));
        Assert.Equal("", keys.getFormatString(null));
    }

    [Fact]
    public void A_full_cache_drops_what_is_asked_for_least()
    {
        var cache = new LFUCacheObj<char, int>();
        foreach (var key in "ABCDE")
        {
            cache.put(key, key);
            Assert.True(cache.tryGet(key, out _));
        }

        // The cache holds five. A to E are used equally, so F pushes out A, the oldest. F has been
        // used less than the rest, so G then pushes out F.
        cache.put('F', 'F');
        cache.put('G', 'G');

        Assert.Equal("BCDEG", string.Concat("ABCDEFG".Where(key => cache.get(key, -1) == key)));
        Assert.Equal(5, cache.count);
        cache.put('B', 7);
        Assert.Equal(7, cache.get('B', -1));
    }
}
