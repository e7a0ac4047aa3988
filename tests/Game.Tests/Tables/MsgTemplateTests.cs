/*
 * Tests that a mail template is found by its payback sum or its id, and that title and expiry are
 * worked out from the row.
 */
using LanternMarch.Tables;

namespace LanternMarch.Tests;

public class MsgTemplateTests : TableTest
{
    [Fact]
    public void A_payback_mail_names_its_threshold()
    {
        Fill<Lang>(new Lang.DataSet { data = { [1] = ["Thanks for {0}", ""], [2] = ["Welcome", ""] } });
        Fill<MsgTemplate>(new MsgTemplate.DataSet
        {
            data =
            {
                ["payback30000"] = new() { id = "payback30000", title = 1, expiry = 7 },
                ["firstLogin"] = new() { id = "firstLogin", title = 2 },
            },
        });

        // The row holds 30000 only in its id, so that is where the title's number comes from. An
        // expiry of 7 comes back multiplied by 1000.
        Assert.Equal("Thanks for 30000", MsgTemplate.GetTitle(MsgTemplate.GetPaybackMail(30000)!.id));
        Assert.Equal(("Welcome", 7000), (MsgTemplate.GetTitle(MsgTemplate.FIRST_LOGIN), MsgTemplate.GetExpiry("payback30000")));
    }
}
