namespace LanternMarch.ZorbePlus.Vakt.Example;

/// <summary>A purchase of an earlier run, as the SDK reports it.</summary>
public sealed class Verify
{
    public Value? value;
    public int response_code;
}

public sealed class Value
{
    public string purchase_id = "", user_payload = "", purchase_token = "", transaction_id = "", radivivad_payload = "", pay_id = "",
        store_product_type = "", store_product_id = "";

    public bool is_already_purchased;
    public int purchased_time;
    public string order_id = "";
}
