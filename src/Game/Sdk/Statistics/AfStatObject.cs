/*
 * Records play time, the user id and purchases in the "attribution" file through the unchanged
 * onEvent of StatObject, so its lines carry no common parameters and do not depend on the channel.
 */
using System.Globalization;

namespace Game.Sdk;

/// <summary>The back end for attribution: play time and purchases, all values as texts.</summary>
public sealed class AfStatObject() : StatObject(StatName.Attribution)
{
    public override void gt_alivetime(string? userId, float time) =>
        onEvent("af_alive_time", ("af_customer_user_id", userId), ("af_time", Text(time)));

    public override void gt_set_userId(string? userId, string? registerTime) => onEvent("set_user_id", ("user_id", userId));

    public override void gt_iap(
        string? type, string? name, string? productId, string? currency, float revenue, string? channel, bool success,
        bool firstPay, int count) =>
        onEvent("af_purchase", ("af_currency", currency), ("af_revenue", Text(revenue)), ("af_quantity", Text(count)),
            ("af_content_id", productId));

    /// <summary>
    /// The invariant culture keeps the decimal point whatever the device's language: 1.5 becomes
    /// "1.5", not "1,5".
    /// </summary>
    private static string Text(IFormattable number) => number.ToString(null, CultureInfo.InvariantCulture);
}
